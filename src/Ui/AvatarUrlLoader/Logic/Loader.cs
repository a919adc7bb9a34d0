/*
 * Downloads a picture, decodes it and puts it in the repository along with its size in memory.
 * Load is a process to be run step by step; a failed request or an unusable answer ends it with an
 * exception before the repository is touched.
 */
using System.Collections;
using Common.AvatarUrlLoader.Data;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Http.Client;
using SkiaSharp;

namespace Common.AvatarUrlLoader.Logic;

public sealed class Loader(Repository repository, IHttpClientDriver httpClient)
{
    private const int BytesPerPixel = 4;

    /// <summary>A few bytes from the net can claim to be a picture that no memory holds.</summary>
    private const int LongestSide = 4096;

    private static readonly TimeSpan _timeout = TimeSpan.FromSeconds(30);

    public IEnumerator Load(string url)
    {
        var request = httpClient.Get(url, _timeout);
        yield return request.WaitFinishedProcess();
        if (request.isFailed)
            throw new Exception("Can't load texture from url", request.exception);
        var picture = Decode(request.result.data) ?? throw new Exception("The answer is no whole picture");
        repository.AddSprite(url, new Sprite(picture));
        // A picture of 256 by 256 counts as 262144 bytes, however small its download was.
        repository.AddCacheSize((long)picture.Width * picture.Height * BytesPerPixel);
    }

    private static SKImage? Decode(byte[]? data)
    {
        using var codec = SKCodec.Create(new MemoryStream(data ?? []));
        // The header alone gives the size, so this comes before the bitmap is allocated; a side of
        // 4096 passes, 4097 doesn't.
        if (codec == null || Math.Max(codec.Info.Width, codec.Info.Height) > LongestSide)
            return null;
        using var bitmap = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height));
        // Data that breaks off early doesn't give Success either, so half a picture is refused.
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) != SKCodecResult.Success)
            return null;
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }
}
