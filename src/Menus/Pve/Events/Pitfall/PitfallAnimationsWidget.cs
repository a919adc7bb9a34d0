/*
 * Draws the gorge with its stones, the prize and a small crowd, and moves the crowd from place to
 * place with clips made in code. Build creates one clip per jump and gives each member its own
 * track in all of them. Fill assigns avatars to the places, Prepare sets the pose before or after
 * a jump, and PlayJump plays the jump itself. Idle, reward click and jump have separate tracks.
 * Place 0 is the near bank and place 8 the prize, so jump i leads from place i to i + 1.
 */
using System.Collections;
using System.Numerics;
using Art.Episodes;
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve.Events.Pitfall;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using SkelmoAnimationsLibrary;
using TextFormatting;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static SkelmoAnimationsLibrary.PvePitfallEvent;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Pitfall;

/// <summary>The stones over the gorge, and the few who stand for the crowd, around the middle of the screen.</summary>
public sealed class PitfallAnimationsWidget : KelvoBehavior
{
    private const int IdleTrack = 0;
    private const int RewardClickTrack = 1;
    private const int JumpTrack = 2;
    /// <summary>
    /// Has to outlast the slowest member: the fourth to fall starts at .57 and needs 1.2, which
    /// ends at 1.77.
    /// </summary>
    private const float JumpSeconds = 1.9f;

    /// <summary>The last one leads from the seventh stone to the prize.</summary>
    private static readonly AnimationName[] _jumps = [Jump1, Jump2, Jump3, Jump4, Jump5, Jump6, Jump7, Jump8];

    /// <summary>With their places in the crowd; the player is the first of those who jump or fall.</summary>
    private static readonly (string slot, AnimationName bone, Vector2 place)[] _jumping =
    [
        (AvatarJump1Slot, AvatarJump1, new(0, 18)), (AvatarJump2Slot, AvatarJump2, new(-62, 36)), (AvatarJump3Slot, AvatarJump3, new(62, 36)),
        (AvatarJump4Slot, AvatarJump4, new(-34, 76)), (AvatarJump5Slot, AvatarJump5, new(34, 76)), (AvatarJump6Slot, AvatarJump6, new(-80, 88)),
        (AvatarJump7Slot, AvatarJump7, new(80, 88)),
    ];

    private static readonly (string slot, AnimationName bone, Vector2 place)[] _falling =
    [
        (AvatarFalling1Slot, AvatarFalling1, new(0, 122)), (AvatarFalling2Slot, AvatarFalling2, new(-58, 132)),
        (AvatarFalling3Slot, AvatarFalling3, new(58, 132)), (AvatarFalling4Slot, AvatarFalling4, new(0, 160)),
    ];

    private readonly AnimationMemberWidget[] _jumpingMembers = new AnimationMemberWidget[_jumping.Length];
    private readonly AnimationMemberWidget[] _fallingMembers = new AnimationMemberWidget[_falling.Length];
    /// <summary>
    /// The slot around the first falling member, not its bone: the jump tracks overwrite the bone's
    /// position, so a lasting offset has to sit on the slot.
    /// </summary>
    private RectTransform _firstFalling;
    private CanvasSkeleton _skelmoAnimation;
    private UiInputClickRegistrator _rewardClickRegistrator;
    private Text _totalRewardText;

    public IClickRegistrator rewardClickRegistrator => _rewardClickRegistrator;
    public GoodToolTipSetup rewardToolTipSetup { get; private set; }

    /// <summary>Shows the crowd before its jump to a stone, or after it.</summary>
    public void Prepare(int pointsAnimationTarget, bool skipJumpAnimation)
    {
        // Accepts 0 to 8. Target 3 takes the third jump, whose beginning shows the crowd on stone
        // 2 and whose end shows it on stone 3. Target 0 shares the first jump with target 1.
        var jump = _jumps[Math.Max(pointsAnimationTarget - 1, 0)];
        // Target 0 stays at the beginning even when the jump is skipped, because the end would put
        // the crowd on stone 1. The last target shows the end in either case, with the crowd at
        // the prize.
        if (skipJumpAnimation && pointsAnimationTarget > 0 || pointsAnimationTarget == _jumps.Length)
            _skelmoAnimation.RewindToEnd(jump, JumpTrack);
        else
            _skelmoAnimation.RewindToBeginning(jump, JumpTrack);
        _skelmoAnimation.Play(LocationIdle, true, IdleTrack);
    }

    public void Fill(CompetitorsView competitors, long totalReward)
    {
        _totalRewardText.text = Shortening.Perform(totalReward);
        // the player stands in front before a fall, too, and nobody takes that place
        var isPlayerFalling = competitors.fallingMembers is [{ isPlayer: true }, ..];
        // The offset is (0, 18) minus (0, 122), so (0, -104), which brings the falling player to
        // the front place. It goes back to zero when someone else falls first.
        _firstFalling.anchoredPosition = isPlayerFalling ? _jumping[0].place - _falling[0].place : Vector2.Zero;
        // When the player falls, index 0 asks for element -1, gets null and hides the front
        // widget, and the jumping members move back by one. Places without a member are hidden the
        // same way, and members beyond the last place aren't shown.
        foreach (var (index, widget) in _jumpingMembers.Index())
            widget.Fill(competitors.jumpingMembers.ElementAtOrDefault(isPlayerFalling ? index - 1 : index));
        foreach (var (index, widget) in _fallingMembers.Index())
            widget.Fill(competitors.fallingMembers.ElementAtOrDefault(index));
    }

    /// <summary>
    /// Starts the clip at the call itself; the returned enumerator only waits for its end. Index 0
    /// plays the first jump, just as 1 does.
    /// </summary>
    public IEnumerator PlayJump(int toStoneIndex) => _skelmoAnimation.Play(_jumps[Math.Max(toStoneIndex - 1, 0)], false, JumpTrack).WaitFinished();

    public IEnumerator PlayRewardClick() => _skelmoAnimation.Play(RewardClick, false, RewardClickTrack).WaitFinished();

    protected override Node Build()
    {
        var root = Box().Size(0, 0).As(out _skelmoAnimation);
        // The clips must exist before the members are added, because Member puts a track into each
        // of them.
        Clip[] jumps = [.. _jumps.Select(jump => _skelmoAnimation.Add(jump.value, JumpSeconds))];
        // what is further away first
        root.Add([.. Enumerable.Range(0, _jumps.Length + 1).OrderByDescending(stone => GetStonePlace(stone).Y).Select(Stone)]).Add(Gold());
        // Runs downwards so that the front members are added last, over those behind them. It also
        // leaves _firstFalling at index 0, since each pass overwrites it.
        for (var i = _falling.Length - 1; i >= 0; i--)
            root.Add(Member(_falling[i], jumps, delay: .3f + i * .09f, falls: true, out _fallingMembers[i]).As(out _firstFalling));
        for (var i = _jumping.Length - 1; i >= 0; i--)
            root.Add(Member(_jumping[i], jumps, delay: .1f + i * .07f, falls: false, out _jumpingMembers[i]));
        return root;
    }

    /// <summary>0 is the bank, and the one after the last stone holds the prize.</summary>
    private static Vector2 GetStonePlace(int stone) => stone switch
    {
        0 => new(-800, -330),
        8 => new(700, 110),
        _ => new(-760 + 196 * stone, -330 + 30 * stone + (stone % 2 == 0 ? -70 : 60))
    };

    /// <summary>
    /// Places 0 and 8 become wide banks without a number. The stones between zigzag: stone 1 stands
    /// at (-564, -240) and stone 2 at (-368, -340).
    /// </summary>
    private static Node Stone(int stone)
    {
        var isBank = stone == 0 || stone == _jumps.Length;
        var (place, width) = (GetStonePlace(stone), isBank ? 340 : 200);
        // The pivot near the upper edge makes the place the ground where members stand, with the
        // rest of the pillar below it.
        var pillar = Drawing(isBank ? EventPictures.bank : EventPictures.stone, width, 2 * width).At(Anchor.Center, place.X, place.Y).Pivot(.5f, .9f);
        if (isBank)
            return pillar;
        pillar.Add(Ball(Palette.Ball(stone), 52, out var number).At(Anchor.Top, 0, -100));
        number.text = $"{stone}";
        return pillar;
    }

    /// <summary>
    /// Also sets the reward's tooltip and adds the idle and click clips that Prepare and
    /// PlayRewardClick play by name.
    /// </summary>
    private Node Gold()
    {
        var place = GetStonePlace(_jumps.Length);
        var rays = Rays(Palette.honey.Fade(.6f), 520).At(Anchor.Center);
        var heap = Icon("gems 4", 200);
        var gold = Clickable(Box(heap.At(Anchor.Center), Amount("gem", out _totalRewardText, Number).On(new Paper(Corner.Hollow, false), true).Padding(Space.Row, 0)
            .At(Anchor.Top, 0, 68).Height(68))).With<TouchArea>().At(Anchor.Center).Size(200, 200).As(out _rewardClickRegistrator);
        rewardToolTipSetup = new(gold.rect, Direction.Left);
        // Begins and ends at .6, so the glow has no jump when the idle clip repeats.
        _skelmoAnimation.Add(LocationIdle.value, 3).Track(value => rays.alpha = value, (0, .6f), (1.5f, 1), (3, .6f));
        _skelmoAnimation.Add(RewardClick.value, .4f).Track(value => heap.Scale(value), (0, 1), (.12f, .9f), (.26f, 1.1f), (.4f, 1));
        return Box(rays, gold).At(Anchor.Center, place.X + 50, place.Y + 80);
    }

    /// <summary>
    /// Nests a bone in a slot: the tracks move and turn the bone, while fading and the offset of a
    /// falling player apply to the slot. The delay grows with the index, so the crowd leaves one by
    /// one.
    /// </summary>
    private static Node Member((string slot, AnimationName bone, Vector2 place) member, Clip[] jumps, float delay, bool falls, out AnimationMemberWidget widget)
    {
        var bone = Box(New(out widget).At(Anchor.Center)).Name(member.bone.value).At(Anchor.Center);
        var slot = Box(bone).Name(member.slot).At(Anchor.Center);
        foreach (var (stone, jump) in jumps.Index())
        {
            // On the last jump the crowd lands 90 to the left of the prize's place.
            var (from, to) = (GetStonePlace(stone) + member.place, GetStonePlace(stone + 1) + member.place - new Vector2(stone == jumps.Length - 1 ? 90 : 0, 0));
            // A jumper's arc is highest halfway, 140 above the straight line. A falling member
            // rises about 116 at part .28, covers 62% of the way across and ends 630 below its
            // start.
            jump.Track(part =>
            {
                // those who fall jump too short, and go on down
                bone.rect.anchoredPosition = falls ? new(float.Lerp(from.X, to.X, part * .62f), from.Y + 820 * part - 1450 * part * part)
                    : Vector2.Lerp(from, to, part) + new Vector2(0, 560 * part * (1 - part));
                bone.Turn(falls ? -200 * part * part : 0);
                // Falling members stay solid until part .75 and are gone at 1. During the last
                // jump they are invisible throughout, so nobody is seen to fall before the prize.
                slot.alpha = !falls ? 1 : stone == jumps.Length - 1 ? 0 : Math.Clamp(4 - 4 * part, 0, 1);
            }, 0, 1, delay, delay + (falls ? 1.2f : .65f), Ease.Linear);
        }
        return slot;
    }
}

public sealed class AnimationMemberWidget : KelvoBehavior
{
    private ProfileAvatarWidget _avatarWidget;
    private SceneObject _playerLabel;

    /// <summary>
    /// Null hides the place and leaves the old avatar in it, which the next member replaces. The
    /// scale is written each time, because a widget that showed the player may show someone else
    /// next.
    /// </summary>
    public void Fill(MemberView? view)
    {
        sceneObject.SetActive(view != null);
        if (view == null)
            return;
        _avatarWidget.Prepare(view.avatar);
        _playerLabel.SetActive(view.isPlayer);
        rect.localScale = new(view.isPlayer ? 1.25f : 1);
    }

    protected override Node Build() =>
        Box(New(out _avatarWidget).Fill(), Ribbon(Palette.coral, "PvePitfallYou").At(Anchor.Bottom, 0, -22).Scale(.75f).As(out _playerLabel)).Size(72, 72);
}
