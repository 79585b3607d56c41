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

/** Maximum size of an image in pixels. Android stops apps that display images of more than 100 MB. */
private const val MAX_PIXELS = 4096.0 * 4096

/** Draws the pages of PDFs as images. */
class PdfPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PdfPages")

    AsyncFunction("draw") { path: String, number: Int, maxWidth: Int -> draw(File(path), number, maxWidth) }
      .runOnQueue(CoroutineScope(Dispatchers.IO))
  }

  /**
   * Draws a page, counted from 1, as a JPEG image. The image is `maxWidth` pixels wide, or less if it would exceed
   * `MAX_PIXELS`. Opens and closes the document for each page, as the app would crash if a document was closed while
   * another thread is drawing it.
   */
  private fun draw(document: File, number: Int, maxWidth: Int): Map<String, Any> {
    val descriptor = ParcelFileDescriptor.open(document, ParcelFileDescriptor.MODE_READ_ONLY)
    return PdfiumCore().newDocument(descriptor).use { pdf ->
      pdf.openPage(number - 1).use { page ->
        val pageWidth = page.getPageWidthPoint().toDouble()
        val pageHeight = page.getPageHeightPoint().toDouble()
        val scale = minOf(maxWidth / pageWidth, sqrt(MAX_PIXELS / (pageWidth * pageHeight)))
        val width = (pageWidth * scale).roundToInt()
        val height = (pageHeight * scale).roundToInt()
        val bitmap = Bitmap.createBitmap(width, height, Bitmap.Config.ARGB_8888)
        page.renderPageBitmap(bitmap, 0, 0, width, height, renderAnnot = true)
        val image = File.createTempFile("page", ".jpg", appContext.cacheDirectory)
        image.outputStream().use { bitmap.compress(Bitmap.CompressFormat.JPEG, 95, it) }
        bitmap.recycle()
        mapOf("uri" to "file://$image", "shape" to pageWidth / pageHeight, "count" to pdf.getPageCount())
      }
    }
  }
}
