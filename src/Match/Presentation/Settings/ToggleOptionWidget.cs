using System.Numerics;
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.UI.Settings;

/// <summary>A few choices side by side; a piece of paper slides to the chosen one.</summary>
public abstract class ToggleOptionWidget(string labelKey, params string[] optionKeys) : OptionWidget(labelKey)
{
    private const float OptionWidth = 170;
    private const float Height = 64;
    private const float Inset = 6;
    private const float SlideSeconds = .22f;

    private readonly UiInputClickRegistrator[] _optionClickRegistrators = new UiInputClickRegistrator[optionKeys.Length];
    private readonly Text[] _toggleOptionsTexts = new Text[optionKeys.Length];
    private RectTransform _toggleViewTransform;
    private Text _toggleViewText;

    public void SetToggleOptionIndex(int index)
    {
        _toggleViewText.text = _toggleOptionsTexts[index].text;
        var start = _toggleViewTransform.anchoredPosition;
        var finish = new Vector2(index * OptionWidth, 0);
        StopProcedures();
        if (isActiveAndEnabled && start != finish)
            StartProcedure(new Tween(Easings.OutQuad).Play(SlideSeconds, t => _toggleViewTransform.anchoredPosition = Vector2.Lerp(start, finish, t)));
        else
            _toggleViewTransform.anchoredPosition = finish;
    }

    protected IUiInputClickRegistrator GetOptionClickRegistrator(int index) => _optionClickRegistrators[index];

    protected override Node BuildControl() => Box(
            Box(Row(Text("", Strong).As(out _toggleViewText)).On(new Paper(Corner.Hollow - Inset, false), true)
                    .At(Anchor.Left).Size(OptionWidth, Height - 2 * Inset).As(out _toggleViewTransform))
                .Fill(Inset),
            Row(optionKeys.Select(BuildOption).ToArray()).Fill(Inset))
        .Style(Well).Size(optionKeys.Length * OptionWidth + 2 * Inset, Height);

    private Node BuildOption(string key, int index) => Clickable(Row(Text(key, Strong).As(out _toggleOptionsTexts[index])).With<TouchArea>())
        .Size(OptionWidth, Height - 2 * Inset).As(out _optionClickRegistrators[index]);
}
