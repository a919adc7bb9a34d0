using Art.Icons;
using Art.Theme;
using Client.Ui.Views.Goods;
using Common.Localization;
using Orvex;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers.OffersConstructor.Widgets;

/// <summary>The place of one good in a timed offer: its picture above its amount or name.</summary>
public abstract class FillableGoodWidget(string icon, Sign? sign) : KelvoBehavior
{
    protected const float IconSize = 72;

    private Image _icon;
    private FormattableCounterTextWidget _formattableCounter;

    /// <summary>Which good it stands for, where an item may hold several of its kind.</summary>
    public string key { get; init; } = "";

    protected FormattableCounterTextWidget counter => _formattableCounter;

    public abstract bool Shows(BaseGoodView goodView);

    public abstract void Fill(BaseGoodView goodView);

    protected void Show(Sprite picture, long count)
    {
        _icon.sprite = picture;
        counter.SetCount(count);
    }

    protected void Show(Sprite picture, string name)
    {
        _icon.sprite = picture;
        counter.SetRawText(name);
    }

    protected sealed override Node Build() => Column(
        Stack(Image(Icons.Sprite(icon)).Size(IconSize, IconSize).With<Image>(image => image.keepsAspect = true).As(out _icon), BuildOverIcon()),
        New(() => new FormattableCounterTextWidget(sign), out _formattableCounter),
        BuildBelow())
        .Stretch().Style(Well).Padding(Space.Tiny, Space.Small).Width(0).Flex();

    protected virtual Node? BuildOverIcon() => null;

    protected virtual Node? BuildBelow() => null;
}

/// <param name="icon">For goods whose view brings no picture.</param>
public abstract class FillableGoodWidget<TView>(string icon, Sign? sign = TextFormatting.Sign.Multiply) : FillableGoodWidget(icon, sign) where TView : BaseGoodView
{
    public sealed override bool Shows(BaseGoodView goodView) => goodView is TView;

    public sealed override void Fill(BaseGoodView goodView) => Fill((TView)goodView);

    protected abstract void Fill(TView view);
}

/// <param name="localizationKey">Of a text that has room for the count.</param>
public sealed class FormattableCounterTextWidget(Sign? sign, Position signPosition = Position.Prefix, string? localizationKey = null) : KelvoBehavior
{
    private Text _counterText;

    public void SetCount(long count, Func<string, string>? additionalFormat = null) => SetRawText(ApplySign(count), additionalFormat);

    public void SetRawText(string text, Func<string, string>? additionalFormat = null)
    {
        text = additionalFormat?.Invoke(text) ?? text;
        _counterText.text = localizationKey == null ? text : Texts.Get(localizationKey, text);
    }

    protected override Node Build() => Text("", RowNumber).Style(Centered).As(out _counterText);

    private string ApplySign(long count) => sign is { } shown ? NumberHelpers.FormatWithSign(count, shown, signPosition) : $"{count}";
}
