using Art.Theme;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Base;

/// <summary>The cue collection's way to its next level.</summary>
public sealed class CuesCollectionProgressWidget : KelvoBehavior
{
    private ProgressBarWidget _progressBarWidget;
    private Text _progressValue;
    private Text _levelValue;
    private SceneObject _progressBarGo;
    private SceneObject _maxProgressGo;

    public void Fill(Context context)
    {
        var partial = context.progress as Context.PartialProgress;
        _levelValue.text = $"{context.levelNumber}";
        _progressBarGo.SetActive(partial != null);
        _maxProgressGo.SetActive(partial == null);
        if (partial == null)
            return;
        _progressBarWidget.ForceSetFilling((float)partial.value / partial.maxValue);
        _progressValue.text = NumberHelpers.FormatFractionalNumber(partial.value, partial.maxValue);
    }

    protected override Node Build() => Row(
        Ball(Palette.violet, 48, out _levelValue),
        ProgressBar(Palette.azure, 36, out _progressBarWidget).Flex().Add(BarText(out _progressValue)).As(out _progressBarGo),
        Text("AccountMaxLevel", Strong).Style(Centered).Flex().As(out _maxProgressGo)).Spacing(Space.Small);

    public sealed record Context(int levelNumber, Context.BaseProgress progress)
    {
        public abstract record BaseProgress;

        public sealed record PartialProgress(int value, int maxValue) : BaseProgress;

        public sealed record MaxProgress : BaseProgress;
    }
}
