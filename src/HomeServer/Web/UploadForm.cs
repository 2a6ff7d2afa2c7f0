using System.Text;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Extensions;
using Microsoft.AspNetCore.WebUtilities;
using Microsoft.Extensions.Primitives;

namespace HomeServer;

/// <summary>Reads forms with files. The framework's own reader keeps texts of any length in memory.</summary>
static class UploadForm
{
    const int MostFields = 8, MostText = 1024;
    /// <summary>Bytes of a file; the rest waits on the disk.</summary>
    const int MostInMemory = 1 << 16;

    /// <exception cref="InvalidDataException">It is no such form, or has too many fields or too long texts.</exception>
    public static async Task<IFormCollection> Read(HttpRequest request)
    {
        if (request.GetMultipartBoundary() is not { Length: > 0 and <= MostText } boundary) throw new InvalidDataException("no form with files");
        var stop = request.HttpContext.RequestAborted;
        var texts = new Dictionary<string, StringValues>();
        var files = new FormFileCollection();
        var reader = new MultipartReader(boundary, request.Body);
        for (var count = 0; await reader.ReadNextSectionAsync(stop) is { } section; count++)
        {
            if (count == MostFields) throw new InvalidDataException("too many fields");
            if (section.AsFileSection() is { } file)
            {
                var content = new FileBufferingReadStream(section.Body, MostInMemory);
                request.HttpContext.Response.RegisterForDispose(content);
                await content.DrainAsync(stop);
                files.Add(new FormFile(content, 0, content.Length, file.Name, file.FileName));
            }
            else if (section.AsFormDataSection() is { } text)
            {
                var bytes = new byte[MostText + 1];
                var length = await section.Body.ReadAtLeastAsync(bytes, bytes.Length, false, stop);
                if (length > MostText) throw new InvalidDataException("too long a text");
                texts[text.Name] = Encoding.UTF8.GetString(bytes, 0, length);
            }
        }
        return new FormCollection(texts, files);
    }
}
