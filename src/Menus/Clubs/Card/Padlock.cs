/*
 * Builds and moves the padlocks of the club cards. Padlock.Springing writes the clip of the
 * opening lock, with the event on which ClubWidget unlocks its card. ClubLockAnimator measures
 * each frame how fast it is carried sideways, leans its padlock accordingly, and lets it swing out
 * through Swing when the movement ends or Shake is called. ClubLockShadow copies the padlock's
 * transform late in the frame, after the turn has been set.
 */
using System.Numerics;
using Art.Theme;
using Client.StaticContainers;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;
using SkelmoAnimationsLibrary;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

internal static class Padlock
{
    public const float Size = 136;

    /// <summary>
    /// The moment in the clip when the bow starts to turn open; the rattling ends and the event is
    /// raised at the same time, so the three stay together when this is changed.
    /// </summary>
    private const float Opens = .8f;

    /// <summary>It rattles, springs open and falls away.</summary>
    public static Node Springing(out CanvasSkeleton skeleton)
    {
        // the bow turns around its right leg
        var bow = Icon("lock bow", Size).Fill().Pivot(.73f, .55f);
        // The bow lies inside the padlock, so it joins in the rattling and the fall and adds its
        // own turn to them.
        var padlock = Box(bow, Icon("lock body", Size).Fill()).Fill();
        var root = Box(padlock).Size(Size, Size).As(out skeleton);
        // Pairs are a time and a value. The rattle grows from 4 to 12 degrees and is back at 0
        // when the bow opens; the lock swells to 1.45 just after that, falls by 260 from 1.15 on
        // and fades from 1.3 on.
        skeleton.Add(ClubUnlock.Unlock.value, 1.6f)
            .Track(value => padlock.Turn(value), (0, 0), (.1f, 4), (.22f, -6), (.34f, 8), (.46f, -10), (.57f, 12), (.68f, -12), (Opens, 0), (1.1f, 0), (1.6f, -30))
            .Track(value => padlock.Scale(value), (0, 1), (.7f, 1.15f), (.88f, 1.45f), (1.1f, 1.3f))
            .Track(value => bow.Turn(value), 0, -38, Opens, Opens + .2f, Ease.OutBack)
            .Track(value => padlock.rect.anchoredPosition = new(0, value), 0, -260, 1.15f, ease: Ease.In)
            .Track(value => padlock.alpha = value, 1, 0, 1.3f)
            .At(Opens, ClubUnlock.UnlockFlashVfxEvent.value);
        return root;
    }
}

/// <summary>A padlock that trails behind its moving card, and swings out when that stops or the padlock is shaken.</summary>
public sealed class ClubLockAnimator : KelvoBehavior
{
    private const float MaxAcceleration = 8;
    private const float MaxDeceleration = 5;
    private const float MaxSpeed = 1800;
    private const float MoveSpeedThreshold = 30;
    private const float MaxLeanDegrees = 32;
    private const float ShakeDegrees = 22;
    private const float SwingSeconds = 1.1f;
    private const float Swings = 2.5f;

    private Node _padlock;
    /// <summary>
    /// Null until the first frame after enabling, which then counts as standing still instead of as
    /// a jump from an old place.
    /// </summary>
    private float? _prevPosition;
    private float _lockCurrentSpeed;
    private float _lockAcceleration;
    private bool _prevIsMoving;
    private bool _disabled;

    /// <summary>
    /// A sine starts at 0, so the shake sets out from a padlock that hangs straight.
    /// </summary>
    public void Shake() => Swing(ShakeDegrees, MathF.Sin);

    /// <summary>
    /// Stops only the lean worked out in OnUpdate; Shake still swings the padlock.
    /// </summary>
    public void DisableAnimator() => _disabled = true;

    public void EnableAnimator() => _disabled = false;

    protected override void OnEnabled()
    {
        (_prevPosition, _prevIsMoving, _lockCurrentSpeed) = (null, false, 0);
        _padlock.Turn(0);
    }

    protected override void OnUpdate()
    {
        if (_disabled)
            return;
        var position = rect.position.X;
        var speed = (position - (_prevPosition ?? position)) / frame.deltaTime;
        var isMoving = MathF.Abs(speed) > MoveSpeedThreshold;
        // Maps the speed to a share from 0 to 1 and keeps its direction: 30 or less gives 0, 915
        // gives .5, and 1800 or more gives 1.
        var target = MathF.CopySign(float.Clamp((MathF.Abs(speed) - MoveSpeedThreshold) / (MaxSpeed - MoveSpeedThreshold), 0, 1), speed);
        // The product is positive when the share has to grow in the target's direction: from .2 to
        // .5 the limit is 8, from .8 to .5 it is 5. A target of 0 also takes the lower one.
        var limit = target * (target - _lockCurrentSpeed) > 0 ? MaxAcceleration : MaxDeceleration;
        _lockCurrentSpeed = Smooth.Damp(_lockCurrentSpeed, target, ref _lockAcceleration, frame.deltaTime, frame.deltaTime, limit);
        var lean = -MathF.CopySign(Ease.Out(MathF.Abs(_lockCurrentSpeed)), _lockCurrentSpeed) * MaxLeanDegrees;
        if (isMoving)
        {
            // A swing still running would turn the padlock as well and fight with the lean.
            StopProcedures();
            _padlock.Turn(lean);
        }
        else if (_prevIsMoving)
            Swing(lean, MathF.Cos);
        (_prevPosition, _prevIsMoving) = (position, isMoving);
    }

    protected override Node Build() => Box(
            Icon("lock", Padlock.Size).With<Image>(image => image.color = Palette.shade.Fade(.3f).ToColor()).As(out ClubLockShadow shadow),
            Icon("lock", Padlock.Size).Fill().Pivot(.5f, .9f).As(out _padlock))
        .Size(Padlock.Size, Padlock.Size).Style(_ => shadow.targetTransform = _padlock.rect);

    /// <summary>
    /// The wave makes 2.5 turns while its height shrinks with the square of the time left. With a
    /// cosine and 20 degrees it starts at 20, so it takes over from the lean without a jump; after
    /// a fifth of the time it is at -12.8, and at the end at 0.
    /// </summary>
    private void Swing(float degrees, Func<float, float> wave)
    {
        StopProcedures();
        StartProcedure(new Tween(Ease.Linear).Play(SwingSeconds, t => _padlock.Turn(degrees * (1 - t) * (1 - t) * wave(t * Swings * MathF.Tau))));
    }
}

/// <summary>Follows the padlock in all it does, always a little to its lower right.</summary>
public sealed class ClubLockShadow : KelvoBehavior
{
    /// <summary>
    /// Added to the position without being turned, so the shadow falls to the same side however the
    /// padlock leans.
    /// </summary>
    private static readonly Vector3 _offset = new(5, -9, 0);

    public RectTransform? targetTransform { get; set; }

    protected override void OnLateUpdate()
    {
        if (targetTransform == null)
            return;
        // Goes before the position, which is that of the pivot; with different pivots the two
        // would turn around different points.
        rect.pivot = targetTransform.pivot;
        rect.position = targetTransform.position + _offset;
        rect.rotation = targetTransform.rotation;
        rect.localScale = targetTransform.localScale;
    }
}

/// <summary>What the clip of the fireworks calls.</summary>
public sealed class ClubSoundAnimationEvents : KelvoBehavior
{
    public void PlayStartFireworkSound() => SoundsConfigContainer.Play(static sounds => sounds.fireworksStartSoundName);
}
