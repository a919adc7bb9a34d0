using Art.Theme;
using Client.Ui.Views.AccountProgress;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using TextFormatting;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>The player's way through the current level.</summary>
public sealed class AccountProgressExperienceWidget(float height = 36) : KelvoBehavior
{
    private ProgressBarWidget _progressBarWidget;
    private Text _value;
    private SceneObject _maxLevelReachedRoot;

    public void SetExperience(AccountProgressView view)
        => SetProgressFillExperience(view.experience, view.minExperience, view.maxExperience, view.maxLevelReached);

    /// <summary>While it counts, the experience need not be whole.</summary>
    public void SetProgressFillExperience(double experience, long minExperience, long maxExperience, bool maxLevelReached)
    {
        _value.sceneObject.SetActive(!maxLevelReached);
        _maxLevelReachedRoot.SetActive(maxLevelReached);
        _progressBarWidget.SetFilling(maxLevelReached ? 1 : (float)((experience - minExperience) / (maxExperience - minExperience)));
        _value.text = NumberHelpers.FormatFractionalNumber((long)experience - minExperience, maxExperience - minExperience);
    }

    protected override Node Build() => ProgressBar(Palette.violet, height, out _progressBarWidget).Add(
        BarText(out _value),
        BarText(out var top).With<TextLocalization>(text => text.SetUp("AccountMaxLevel", true)).As(out _maxLevelReachedRoot));
}
