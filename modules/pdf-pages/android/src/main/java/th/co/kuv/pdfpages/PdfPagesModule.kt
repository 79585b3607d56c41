package th.co.kuv.pdfpages

import android.graphics.Bitmap
import android.os.ParcelFileDescriptor
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import io.legere.pdfiumandroid.PdfiumCore
import java.io.File
import kotlin.math.roundToInt
import kotlin.math.sqrt
import kotlinx.coroutines.CoroutineScope
import kotlinx.coroutines.Dispatchers

/**
 * Maximum number of pixels in all images that are displayed together, which then need up to 96 MB of memory. With much
 * more, the app couldn't display the last pages of a long document.
 */
private const val MAX_PIXELS = 24_000_000.0

/** Draws the pages of PDFs as images. */
class PdfPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PdfPages")

    AsyncFunction("draw") { path: String, number: Int, maxWidth: Int, isAlone: Boolean ->
      draw(File(path), number, maxWidth, isAlone)
    }.runOnQueue(CoroutineScope(Dispatchers.IO))
  }

  /**
   * Draws a page, counted from 1, as a JPEG image. The image is `maxWidth` pixels wide, or less if it would exceed its
   * share of `MAX_PIXELS`, which is everything if no other pages are displayed (`isAlone`). Opens and closes the
   * document for each page, as the app would crash if a document was closed while another thread is drawing it.
   */
  private fun draw(document: File, number: Int, maxWidth: Int, isAlone: Boolean): Map<String, Any> {
    val descriptor = ParcelFileDescriptor.open(document, ParcelFileDescriptor.MODE_READ_ONLY)
    return PdfiumCore().newDocument(descriptor).use { pdf ->
      val count = pdf.getPageCount()
      checkNotNull(pdf.openPage(number - 1)).use { page ->
        val pageWidth = page.getPageWidthPoint().toDouble()
        val pageHeight = page.getPageHeightPoint().toDouble()
        val maxPixels = if (isAlone) MAX_PIXELS else MAX_PIXELS / count
        val scale = minOf(maxWidth / pageWidth, sqrt(maxPixels / (pageWidth * pageHeight)))
        val width = (pageWidth * scale).roundToInt()
        val height = (pageHeight * scale).roundToInt()
        val bitmap = Bitmap.createBitmap(width, height, Bitmap.Config.ARGB_8888)
        // The last argument also draws annotations and the values of forms.
        page.renderPageBitmap(bitmap, 0, 0, width, height, true)
        val image = File.createTempFile("page", ".jpg", appContext.cacheDirectory)
        image.outputStream().use { bitmap.compress(Bitmap.CompressFormat.JPEG, 95, it) }
        bitmap.recycle()
        mapOf("uri" to "file://$image", "shape" to pageWidth / pageHeight, "count" to count)
      }
    }
  }
}
