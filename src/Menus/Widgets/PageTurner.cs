using Art.Theme;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>The foot of a dialog with pages: a dot for each, and the way to the next one. After the last comes the first.</summary>
public sealed class PageTurner(int pages) : KelvoBehavior
{
    private readonly Surface[] _dots = new Surface[pages];
    private UiInputClickRegistrator _clickRegistrator;
    private Text _label;
    private int _page;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public int nextPage => (_page + 1) % pages;

    public void Show(int page)
    {
        _page = page;
        _label.text = Texts.Get(nextPage > 0 ? "PageNext" : "PageAgain");
        for (var i = 0; i < pages; i++)
            _dots[i].picture = new Ribbon(i == page ? Palette.petrol : Palette.dune, 9);
    }

    protected override Node Build() => Row(
        Group([.. Enumerable.Range(0, pages).Select(i => Box().Size(18, 18).As(out _dots[i]))]),
        Spacer(),
        Button(Other, out _label).Width(300).As(out _clickRegistrator)).Spacing(Space.Snug);
}
