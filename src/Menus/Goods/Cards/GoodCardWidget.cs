using Art.Theme;
using Common.Localization;
using Orvex;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;

namespace Client.Ui.Goods.Cards;

/// <summary>The face of a good's card: the thing on coloured ground, and below it how much of it, or what it is.</summary>
/// <param name="kindKey">Of the text that names the kind; the one that explains it ends in "Info".</param>
public abstract partial class GoodCardWidget(Rarity rarity, string kindKey, string icon = "") : KelvoBehavior
{
    private Surface _ground;
    private Image _icon;
    private Text _headlineText;
    private Text _captionText;
    private SceneObject _isNewGo;
    private string? _description;

    /// <summary>Cards are built at their size, not stretched to it, so that they stay sharp.</summary>
    public float scale { get; init; } = 1;

    /// <summary>For a card that lends it paper and ground: only a light in its colour stays.</summary>
    public bool isBare { get; init; }

    /// <summary>What the good is called.</summary>
    public string title { get; private set; } = "";

    public string description => _description ?? Texts.Get(kindKey + "Info");

    public SKColor color { get; private set; }

    /// <summary>Epic, premium, or as good as that.</summary>
    public bool isPrecious { get; private set; }

    protected Text headlineText => _headlineText;

    public GoodCardWidget SetIcon(Sprite sprite)
    {
        _icon.sprite = sprite;
        _icon.sceneObject.SetActive(true);
        return this;
    }

    public GoodCardWidget SetTitle(string text)
    {
        _headlineText.text = _captionText.text = title = text;
        return this;
    }

    public GoodCardWidget SetDescription(string text)
    {
        _description = text;
        return this;
    }

    /// <summary>The title becomes a caption below it.</summary>
    public GoodCardWidget SetAmount(string text)
    {
        _headlineText.text = text;
        return SetCaption(title);
    }

    public GoodCardWidget SetCount(long count) => SetAmount(NumberHelpers.FormatWithSign(count, TextFormatting.Sign.Multiply, Position.Prefix));

    public GoodCardWidget SetBonus(int count) => SetAmount(NumberHelpers.FormatWithSign(count, TextFormatting.Sign.Plus, Position.Prefix));

    public GoodCardWidget SetDuration(TimeSpan duration)
        => SetAmount(Texts.Of(duration));

    public GoodCardWidget SetNew(bool isNew)
    {
        _isNewGo.SetActive(isNew);
        return this;
    }

    protected GoodCardWidget SetCaption(string text)
    {
        // the caption takes the room of a second line
        _headlineText.wraps = false;
        _captionText.text = text;
        _captionText.sceneObject.SetActive(true);
        return this;
    }

    protected void SetGround(SKColor groundColor, bool hasRays)
    {
        (color, isPrecious) = (groundColor, hasRays);
        _ground.picture = isBare ? new Halo(color.Lit(20).Fade(.4f)) : new PictureField(color, hasRays, (Corner.Card - Frame) * scale);
    }
}
