using System.Collections;
using Art.Theme;
using Orvex;
using QuarnMobile.Ui.RectTransformUtilities;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>A word that bobs beside a button, and can be ignored.</summary>
/// <param name="offset">From the middle of the button up to the tip of the arrow; below 0 the hint stands under it.</param>
public class MetaTutorialHintWidget(string textKey, float offset) : KelvoBehavior
{
    private const float BobSeconds = 1;
    private const float BobHeight = 12;

    /// <summary>Of the sign within its picture.</summary>
    private const float ArrowInset = 14;

    private PreparableSelfPositionActualizeWidget _preparableSelfPositionActualizeWidget;

    protected SceneObject content { get; private set; }

    public void SetActive(bool isActive) => sceneObject.SetActive(isActive);

    public void SetSource(RectTransform source) => _preparableSelfPositionActualizeWidget.Prepare(source);

    public void SetSource(IRectTransformProvider provider) => _preparableSelfPositionActualizeWidget.Prepare(provider);

    protected override Node Build()
    {
        var isAbove = offset >= 0;
        // a colour that stands out on paper as in the room
        var word = Tag(Palette.azure, Text(textKey, Strong));
        var arrow = Sign(isAbove ? "down" : "up", 48).With<Image>(image => image.color = Palette.azure.ToColor());
        var hint = (isAbove ? Column(word, arrow) : Column(arrow, word)).Spacing(-ArrowInset).At(isAbove ? Anchor.Bottom : Anchor.Top).With<Popping>();
        content = hint.sceneObject;
        return Box(hint).Size(0, 0).As(out _preparableSelfPositionActualizeWidget).Style(ClickThrough)
            .With<ClipPlayer>(player => player.Add("bob", BobSeconds).Loop().Track(
                away => hint.rect.anchoredPosition = new(0, offset + (isAbove ? away : -away)), (0, 0), (BobSeconds / 2, BobHeight), (BobSeconds, 0)));
    }
}

/// <summary>Gives the player time to find the button alone, anew each time it comes on.</summary>
public sealed class MetaTutorialHintWidgetWithDelay(string textKey, float offset) : MetaTutorialHintWidget(textKey, offset)
{
    private float _delay;

    public void SetActivationDelay(float seconds) => _delay = seconds;

    public void Reactivate()
    {
        SetActive(false);
        SetActive(true);
    }

    protected override void OnEnabled() => StartProcedure(ShowAfterDelay());

    private IEnumerator ShowAfterDelay()
    {
        content.SetActive(false);
        yield return new WaitSeconds(_delay);
        content.SetActive(true);
    }
}

/// <summary>Keeps objects on for as long as something else is.</summary>
public sealed class ActivationSynchronizer : KelvoBehavior
{
    private IActivable? _source;
    private SceneObject[] _targets = [];

    public interface IActivable
    {
        bool isActive { get; }
    }

    public void SyncActivation(IActivable source, params SceneObject[] targets) => (_source, _targets) = (source, targets);

    public void ResetSync() => (_source, _targets) = (null, []);

    protected override void OnUpdate()
    {
        foreach (var target in _targets)
            target.SetActive(_source!.isActive);
    }
}
