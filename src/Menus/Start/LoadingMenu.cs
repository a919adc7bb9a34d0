using System.Collections;
using Art.Start;
using Art.Theme;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LoadingMenu;

/// <summary>The first picture of the game. It shows before the texts are loaded, so it has none.</summary>
[Original("Prefabs/Menus/LoadingMenu")]
public sealed class LoadingMenu : BaseMenu, IMenu
{
    private ProgressBarWidget _progressBar;

    public void Prepare() => SetLoadingProgressInternal(0);

    /// <summary>Waits a frame, so that the bar is seen before the next long step.</summary>
    public IEnumerator SetLoadingProgress(float fill)
    {
        SetLoadingProgressInternal(fill);
        yield return null;
    }

    public void SetLoadingProgressInternal(float fill) => _progressBar.SetFilling(fill);

    public override void ShowExample() => SetLoadingProgressInternal(.5f);

    protected override Node Build() => Overlay(
        Box(ProgressBar(Palette.honey, 24, out _progressBar).Width(720).At(Anchor.Bottom, 0, Space.Wide)).Fill().On(new LoadingScene()));
}
