/*
 * Wraps another body and writes it out in pieces, calling back after each. HttpRequest passes
 * HeardSomething as the callback, which puts off its silence limit while the upload moves.
 */
using System;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;

namespace Platform.Net;

/// <summary>Sends a body in parts and tells after each, so that a slow line isn't taken for a dead one.</summary>
sealed class HttpUpload : HttpContent
{
    const int Part = 16 * 1024;

    readonly HttpContent body;
    readonly Action sent;

    public HttpUpload(HttpContent body, Action sent)
    {
        (this.body, this.sent) = (body, sent);
        // The content type of a form names the boundary between its parts; without it the server
        // couldn't split the body.
        foreach (var (name, values) in body.Headers) Headers.TryAddWithoutValidation(name, values);
    }

    protected override Task SerializeToStreamAsync(Stream stream, TransportContext? context) => SerializeToStreamAsync(stream, context, default);

    protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context, CancellationToken stop)
    {
        var bytes = await body.ReadAsByteArrayAsync(stop);
        for (var at = 0; at < bytes.Length; at += Part)
        {
            await stream.WriteAsync(bytes.AsMemory(at, Math.Min(Part, bytes.Length - at)), stop);
            sent();
        }
    }

    /// <summary>
    /// False when the wrapped body doesn't know its length; a length of 0 still counts as known.
    /// </summary>
    protected override bool TryComputeLength(out long length) => (length = body.Headers.ContentLength ?? -1) >= 0;
}
