/*
 * Builds the view of one pocket at its place on the table: points for balls and effects, the
 * highlighter, the tutorial light and an icon. The icon sits in a container that is switched on
 * and off, while a clip scales the icon itself. It can appear at once or through the procedure
 * ActivateIcon, which isAnimating reports on; the other icon methods stop that procedure first.
 */
using Art.Table;
using System.Collections;
using System.Numerics;
using Common.Core.Configuration.Table;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Visualizers.Table;

/// <summary>What is shown in, on and around a pocket. Balls that fell into it end out of sight below it.</summary>
public sealed class Pocket(PocketConfig config) : KelvoBehavior
{
    private const float UnderTable = -0.06f;

    /// <summary>Words about a shot stand beside the pocket, toward the middle of the table.</summary>
    private static readonly Vector3 _potEffectOffset = new(0.27f, 0, 0.14f);

    private Transform _underTable = null!;
    private Transform _effect = null!;
    private Transform _potEffect = null!;
    private Highlighter _pocketHighlighter = null!;
    private SceneObject _tutorialHighlighterFx = null!;
    private SceneObject _onPocketContainer = null!;
    private SceneSprite _onPocketIcon = null!;
    private SimpleAnimationController _iconAnimation = null!;
    private Procedure? _activation;

    public bool isAnimating => _activation is { isRunning: true };
    public Vector3 underTablePosition => _underTable.position;
    public Vector3 effectPosition => _effect.position;
    public Vector3 potEffectPosition => _potEffect.position;
    public Highlighter pocketHighlighter => _pocketHighlighter;
    public SceneObject tutorialHighlighterFx => _tutorialHighlighterFx;

    public void Prepare() => SetIconInactive();

    public void SetIconInactive()
    {
        // A procedure still running would go on working on an icon that is meant to be gone.
        _activation?.Stop();
        _onPocketContainer.SetActive(false);
        _onPocketIcon.sprite = null;
    }

    public void SetIconActiveImmediately(Sprite sprite)
    {
        _activation?.Stop();
        // The end of the clip gives the icon its full size, which it may lack if the animation was
        // cut short.
        _iconAnimation.SetNormalizedTimeWithStop(1);
        _onPocketIcon.sprite = sprite;
        _onPocketContainer.SetActive(true);
    }

    public void SetIconActiveAnimated(Sprite sprite)
    {
        // Two procedures would drive the same clip. SetIconInactive ends a running one, so a
        // caller can use it before starting again.
        if (isAnimating)
            throw new Exception("Animation already started");
        _onPocketIcon.sprite = sprite;
        _activation = StartProcedure(ActivateIcon());
    }

    private IEnumerator ActivateIcon()
    {
        // Goes to size 0 before the container is switched on, or the icon could show at the size
        // it had last.
        _iconAnimation.SetNormalizedTimeWithStop(0);
        _onPocketContainer.SetActive(true);
        _iconAnimation.Play(1);
        // Waits at least one frame before it first asks whether the clip is still playing.
        do
            yield return null;
        while (_iconAnimation.isPlaying);
        _iconAnimation.SetNormalizedTimeWithStop(1);
    }

    protected override Node Build()
    {
        // The pocket's y in the plane of the table is z in the scene. The children's places are
        // relative to this point.
        var center = new Vector3(config.pos.X, 0, config.pos.Y);
        return Box(
            Spot("Under table", new Vector3(0, UnderTable, 0)).As(out _underTable),
            Spot("Effect", default).As(out _effect),
            Spot("Pot effect", -_potEffectOffset * new Vector3(MathF.Sign(center.X), 0, MathF.Sign(center.Z))).As(out _potEffect),
            New(() => new Highlighter { radius = config.radius }, out _pocketHighlighter),
            new Node("Tutorial highlight").With<PocketLight>(SetUpTutorialLight).Active(false).As(out _tutorialHighlighterFx),
            Box(new Node("Icon").With<SceneSprite>(icon => icon.sortOrder = TableLayers.Effects).As(out _onPocketIcon))
                .Name("On pocket").With<ClipPlayer>(SetUpIconClip).As(out _iconAnimation).As(out _onPocketContainer))
            .Style(node => node.sceneObject.transform.localPosition = center);
    }

    private static Node Spot(string name, Vector3 place)
        => new Node(name).Style(node => node.sceneObject.transform.localPosition = place);

    private void SetUpTutorialLight(PocketLight light)
    {
        light.radius = config.radius;
        light.color = Signal.honey.ToColor();
        light.sortOrder = TableLayers.PocketLight;
    }

    private void SetUpIconClip(ClipPlayer player)
    {
        // ActivateIcon starts the clip; it must not run when the node is built.
        player.playAutomatically = false;
        // The sprite is one unit wide, so it grows to 1.5 pocket radii: 0.09 for a radius of 0.06.
        player.Add("Show", 0.3f).Track(
            size => _onPocketIcon.transform.localScale = new Vector3(size), 0, config.radius * 1.5f, ease: Ease.Out);
    }
}
