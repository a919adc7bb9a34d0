using Art.Theme;
using Orvex;
using Ui.Templates;

namespace Client.Ui;

/// <summary>Stands for one page of a carousel.</summary>
public interface IScrollableMenuIndicatorElement
{
    void SetActive(bool isActive);
}

public sealed class ScrollableWidgetColoredIndicatorElement : KelvoBehavior, IScrollableMenuIndicatorElement
{
    private const float Size = 16;

    private readonly Color _activeColor = Palette.ivory.ToColor();
    private readonly Color _inActiveColor = Palette.mist.Fade(.4f).ToColor();
    private Image _image;

    public void SetActive(bool isActive) => _image.color = isActive ? _activeColor : _inActiveColor;

    protected override Node Build() => Nodes.Image(new Glass(Size, 1).ToSprite(), _inActiveColor).Size(Size, Size).As(out _image);
}
