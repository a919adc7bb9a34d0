/*
 * Tests the loading of avatar pictures by address, from the request to the widget that shows them.
 * The test class is both the HTTP driver and the logger: Send leaves each request open in
 * _requests, and Answer completes the newest one and runs the processor so the loader can take the
 * result. Paint supplies real PNG data, and Create sets how much the cache may hold. No network
 * and no clock is involved, so the order of requests and answers is wholly up to the test.
 */
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.AvatarWidget;
using Common.View.Configs;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Http.Client;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Processes;
using SkiaSharp;

namespace Ui.Tests.AvatarUrlLoader;

using AvatarUrlLoader = Common.AvatarUrlLoader.AvatarUrlLoader;

public class AvatarUrlLoaderTests : IHttpClientDriver, ILogger
{
    private const string Url = "https://pictures.example/me.png";

    private readonly ProcessorDriver _driver = new();
    private readonly ParallelProcessor _processor;
    private readonly List<AsyncOperation<Response>> _requests = [];
    private readonly List<string?> _warnings = [];

    public AvatarUrlLoaderTests() => _processor = new ParallelProcessor(_driver, null);

    [Fact]
    public void OneDownloadServesAllWhoAsk()
    {
        var loader = Create();
        var first = loader.RequestSprite(Url);
        // While the download is under way, a second request for the same address gets the very
        // same operation.
        Assert.Same(first, loader.RequestSprite(Url));
        Answer(Paint(8, 4));
        Assert.Equal((8, 4), (first.result.size.X, first.result.size.Y));
        // Once the picture is cached, the operation comes back already finished and no second
        // request is sent.
        var later = loader.RequestSprite(Url);
        Assert.Equal((true, first.result, 1), (later.isFinished, later.result, _requests.Count));
        Assert.Empty(_warnings);
    }

    /// <summary>
    /// No body, an empty one, a web page, a PNG cut off after 60 bytes, and a whole PNG that is
    /// 4097 pixels wide, which must be refused as well.
    /// </summary>
    public static TheoryData<byte[]?> noPictures => [null, [], "<html>Not found</html>"u8.ToArray(), Paint(8, 8)[..60], Paint(4097, 1)];

    [Theory]
    [MemberData(nameof(noPictures))]
    public void WhatIsNoWholePictureIsForgotten(byte[]? data)
    {
        var loader = Create();
        var failed = loader.RequestSprite(Url);
        Answer(data);
        Assert.True(failed.isFailed);
        Assert.Equal(["Avatar url loader failed"], _warnings);
        // A failure must not be kept: asking again sends a new request, which the good picture can
        // answer.
        var again = loader.RequestSprite(Url);
        Answer(Paint(8, 8));
        Assert.False(again.isFailed);
    }

    [Fact]
    public void AFullCacheOnlyServesWhatItHolds()
    {
        // An 8 by 8 picture at 4 bytes a pixel takes 256 bytes, so the first one fills the cache
        // exactly.
        var loader = Create(8 * 8 * 4);
        loader.RequestSprite(Url);
        Answer(Paint(8, 8));
        // Refused before any download, hence still one request; the picture already held is served
        // as before.
        var refused = loader.RequestSprite(Url + "?other");
        Assert.Equal("Url avatars cache size limit reached", refused.exception!.Message);
        Assert.Equal((1, false), (_requests.Count, loader.RequestSprite(Url).isFailed));
    }

    [Fact]
    public void AWidgetShowsThePlaceholderUntilThePictureIsThere()
    {
        var engine = new Engine();
        var config = new AvatarsConfig();
        var sprites = new AvatarSpriteLoader(config);
        Nodes.New(out AvatarWithBadgeWidget widget).sceneObject.Wake();
        var loader = Create();

        var mine = new AvatarUrlProvider(_processor, sprites, loader, Url);
        widget.SetAvatar(mine);
        // The placeholder stands in while the request is open, and the widget's last child is on
        // for an avatar loaded by address.
        Assert.Equal((config.placeholderAvatar, true), Look());
        Answer(Paint(8, 8));
        Assert.Equal((mine.sprite, true), Look());
        Assert.NotEqual(config.placeholderAvatar, mine.sprite);

        // This download is still open when the fox replaces it, so its late answer must not change
        // what the widget shows.
        widget.SetAvatar(new AvatarUrlProvider(_processor, sprites, loader, Url + "?other"));
        widget.SetAvatar(new AvatarSpriteProvider(sprites, "fox"));
        Answer(Paint(8, 8));
        Assert.Equal((config.metaAvatars.Single(sprite => sprite.name == "fox"), false), Look());

        // Null throws, but the widget has let go of its former avatar by then.
        Assert.Throws<ArgumentOutOfRangeException>(() => widget.SetAvatar(null!));
        Assert.Null(widget.GetComponentInChildren<AvatarSpriteWidget>());
        Assert.Equal("wolpertinger", Assert.Throws<Exception>(() => new AvatarSpriteProvider(sprites, "wolpertinger")).Data["Key"]);

        (Sprite?, bool) Look() => (widget.GetComponentInChildren<AvatarSpriteWidget>()!.GetComponent<Image>()!.sprite,
            widget.transform.children[^1].sceneObject.activeSelf);
    }

    /// <summary>
    /// Counts only open requests, so an answered one no longer takes up a place.
    /// </summary>
    int IHttpClientDriver.requestsCount => _requests.Count(answer => !answer.isFinished);

    IAsyncOperation<Response> IHttpClientDriver.Send(Request request)
    {
        _requests.Add(new AsyncOperation<Response>());
        return _requests[^1];
    }

    void ILogger.Log(Severity severity, LogData logData) => _warnings.Add(logData.message);

    private Common.AvatarUrlLoader.IModel Create(int maxCacheSize = 1000000) => new AvatarUrlLoader(_processor, this, this, maxCacheSize).model;

    private void Answer(byte[]? data)
    {
        // The status is 200 for bad data too, so a failure can only come from the body.
        _requests[^1].SetResult(new Response(data, new Dictionary<string, IEnumerable<string>>(), 200));
        // The answer passes through processes that advance with the updates, so one call gets
        // several of them.
        for (var i = 0; i < 3; i++)
            _driver.Update();
    }

    private static byte[] Paint(int width, int height)
    {
        using var bitmap = new SKBitmap(width, height);
        bitmap.Erase(SKColors.Teal);
        return bitmap.Encode(SKEncodedImageFormat.Png, 90).ToArray();
    }
}
