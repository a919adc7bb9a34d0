/*
 * Turns a click on a text into the id of the link under it, and keeps that id for others to read
 * until ResetClicked. OnCreated has to run first, as it fetches the text that the click and IsAt
 * both search.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Letterforge.Helpers;

namespace QuarnMobile.Ui.Widgets.HyperlinkWidget;

/// <summary>Remembers which link of the text beside it was clicked, until it is reset.</summary>
public sealed class HyperlinkWidget : KelvoBehavior, IPointerClick, IGrip
{
    private bool _needHighlightViewedLinks;
    private Color _hyperLinkViewedColor;
    private Text _text = null!;
    private string _linkClicked = "";
    private bool _hasLinkClicked;

    public string linkClicked => _linkClicked;
    public bool hasLinkClicked => _hasLinkClicked;

    /// <summary>Links that were clicked get this colour.</summary>
    public void HighlightViewedLinks(Color color) => (_needHighlightViewedLinks, _hyperLinkViewedColor) = (true, color);

    public void ResetClicked()
    {
        _linkClicked = "";
        _hasLinkClicked = false;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_text.FindLink(pointer.position) is not { } link)
            return;
        // The colour is set before the id is looked at, so a link with an empty id is coloured but
        // not remembered. The end is the last letter itself: first 5 and length 3 give 5 to 7.
        if (_needHighlightViewedLinks)
            Formatter.SetTextColor(_text, link.first, link.first + link.length - 1, _hyperLinkViewedColor);
        if (link.id.Length == 0)
            return;
        _linkClicked = link.id;
        _hasLinkClicked = true;
    }

    bool IGrip.IsAt(Vector2 screenPoint) => _text.FindLink(screenPoint) != null;

    protected override void OnCreated()
    {
        _text = GetOrAdd<Text>();
        _text.raycastTarget = true;
    }
}
