/*
 * Builds the lid over a pocket, with its planks and lock, and a separate ring that marks it as
 * destructible. Two clips drive the lid: one shows it, the other breaks it. Both end in the lid's
 * scale and turn, so a state is set by choosing a clip and a time in it. Build must have run
 * before any of the other methods, as it creates the clips.
 */
using System.Numerics;
using Art.Icons;
using Common.Core.Configuration.Table;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Orvex.Nodes;

namespace Common.Core.Visualizers.Table;

/// <summary>The lock over a closed pocket, and the plank from which balls rebound.</summary>
public sealed class PocketLocker(PocketConfig config, WallConfig wall) : KelvoBehavior
{
    private const float PlankThickness = 0.03f;

    private readonly float _radius = config.radius;
    private SimpleAnimationController _animation = null!;
    private SceneObject _destructibleLighting = null!;
    private SceneObject _lid = null!;
    private Clip _show = null!;
    private Clip _destroy = null!;

    public void Prepare()
    {
        SetActive(false);
        SetDestructibleHighlight(false);
    }

    public void SetDestructibleHighlight(bool isActive) => _destructibleLighting.SetActive(isActive);

    public void SetActive(bool isActive)
    {
        // The clip is chosen first because the last one may have been the breaking one. Time 1
        // leaves the lid at full size, time 0 at size 0, which hides it without deactivating it.
        _animation.SetAnimationClip(_show);
        _animation.SetNormalizedTimeWithStop(isActive ? 1 : 0);
    }

    public void Show() => Play(_show);

    /// <summary>Takes back whatever was played last.</summary>
    public void Hide()
    {
        // Playing backward has to begin at the clip's end. The clip is the one that Play or
        // SetActive chose last.
        _animation.SetNormalizedTimeWithStop(1);
        _animation.Play(-1);
    }

    /// <summary>
    /// Hides the inherited Destroy: called on a PocketLocker it only plays the clip, and the
    /// component lives on and can be shown again.
    /// </summary>
    public new void Destroy() => Play(_destroy);

    protected override Node Build() =>
        Box(
            Box(
                Plank(0, PlankThickness, Color.Hex(0x8F5733)),
                Plank(0, PlankThickness * 0.25f, Color.Hex(0xD9AE69)),
                new Node("Wood").With<SceneShape>(wood => SetUp(wood, new Disc(_radius * 0.98f), Color.Hex(0x5E3C2A))),
                new Node("Brass").With<SceneShape>(brass => SetUp(brass, new Disc(_radius * 0.9f), Color.Hex(0xD9AE69), _radius * 0.06f)),
                new Node("Lock").With<SceneSprite>(SetUpLock))
            .Name("Lid").As(out _lid),
            new Node("Destructible").With<SceneShape>(light => SetUp(light, new Disc(_radius * 1.08f), PocketLight.mint, _radius * 0.1f))
                .As(out _destructibleLighting))
        .With<ClipPlayer>(SetUpClips).As(out _animation)
        .Style(node => node.sceneObject.transform.localPosition = new Vector3(config.pos.X, 0, config.pos.Y));

    /// <summary>A strip along the wall, between two distances behind it.</summary>
    private Node Plank(float from, float to, Color color)
    {
        // Wall points are given on the table, but this node stands at the pocket, so its position
        // is taken off. The wall needs at least one segment.
        var (start, end) = (wall.startPoint - config.pos, wall.segments[0].point - config.pos);
        // The wall's direction turned a quarter to the left: from (0, 0) to (1, 0) it gives (0,
        // 1). The two points must differ, or there is no direction to normalize.
        var behind = Vector2.Normalize(new(start.Y - end.Y, end.X - start.X));
        return new Node("Plank").With<SceneShape>(
            plank => SetUp(plank, new Polygon([start + behind * from, end + behind * from, end + behind * to, start + behind * to]), color));
    }

    private static void SetUp(SceneShape part, Shape shape, Color color, float thickness = 0)
    {
        part.shape = shape;
        part.color = color;
        part.style = new ShapeStyle(thickness);
        part.sortOrder = TableLayers.Marks;
    }

    private void SetUpLock(SceneSprite icon)
    {
        icon.sprite = Icons.Sprite("lock");
        icon.sortOrder = TableLayers.Marks;
        // The icon is one unit wide before scaling, so it becomes 1.1 pocket radii wide.
        icon.transform.localScale = new Vector3(_radius * 1.1f);
    }

    private void SetUpClips(ClipPlayer player)
    {
        player.playAutomatically = false;
        _show = player.Add("Show", 0.35f).Track(ShowStraight, 0, 1, ease: Ease.Out);
        // The lid swells to 1.25, then shrinks to nothing while it turns by 50 degrees. The second
        // track multiplies the scale that the first has set, so it must come after it: at a factor
        // of 0.5 the lid has 1.25 * 0.5 = 0.625.
        _destroy = player.Add("Destroy", 0.4f)
            .Track(size => _lid.transform.localScale = new Vector3(size), 1, 1.25f, 0, 0.12f)
            .Track(size => _lid.transform.localScale *= size, 1, 0, 0.12f, ease: Ease.In)
            .Track(turn => _lid.transform.localEulerAngles = new Vector3(0, turn, 0), 0, 50, ease: Ease.In);
    }

    // the lock that broke here before has left the lid turned
    private void ShowStraight(float size)
    {
        _lid.transform.localScale = new Vector3(size);
        _lid.transform.localEulerAngles = Vector3.Zero;
    }

    private void Play(Clip clip)
    {
        _animation.SetAnimationClip(clip);
        // Starts from the beginning even if the same clip was played before and stands at its end.
        _animation.SetNormalizedTimeWithStop(0);
        _animation.Play(1);
    }
}
