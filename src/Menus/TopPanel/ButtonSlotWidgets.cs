/*
 * Holds the slots of the lobby's top strip that show no counter of goods: back button, menu name,
 * player profile and mail. Each slot is bound to one part of LobbyTopMenu.Context. Build lays out
 * the nodes and stores those that change, and Fill copies the part's values into them, so a slot
 * has to be built before it is filled.
 */
using Art.Theme;
using Client.Ui.Base;
using Common.Core.Pool8.UI;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyTopMenu;

using Context = LobbyTopMenu.Context;

public sealed class BackButtonSlotWidget : SlotWidget<Context.BackButton>
{
    private const float Size = 76;

    /// <summary>
    /// The part carries no data; that it is present at all is what shows the button.
    /// </summary>
    public override void Fill(Context.BackButton content)
    {
    }

    protected override Node Build() => Slot(RoundButton(OnDark, "back", Size).Style(LeadsBack), Size);
}

public sealed class CurrentMenuNameSlotWidget : SlotWidget<Context.CurrentMenuName>
{
    private Text _text;

    public override void Fill(Context.CurrentMenuName content) => _text.text = content.name;

    /// <summary>
    /// Gives Slot no number, unlike its neighbours, because the strip puts this slot into a
    /// flexible box that takes the width left over.
    /// </summary>
    protected override Node Build() => Slot(Text("", Title).Fill(Space.Small, 0, Space.Row, 0).As(out _text), null);
}

public sealed class PlayerProfileSlotWidget : SlotWidget<Context.Profile>
{
    private const float AvatarSize = 88;
    /// <summary>
    /// Inset of the avatar on each side, which leaves 78 of the 88 for the picture inside its
    /// frame.
    /// </summary>
    private const float Rim = 5;

    private ProfileAvatarWidget _avatarWidget;
    private PlayerNameWidget _playerNameWidget;
    private CounterBadgeWidget _counterBadgeWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;

    public override void Fill(Context.Profile content)
    {
        // Each inner widget gets its own share of the part, and the four calls do not depend on
        // each other.
        _avatarWidget.Prepare(content.avatar);
        _playerNameWidget.SetText(content.playerName, content.nicknameIsGolden);
        _counterBadgeWidget.SetBadge(content.notificationsCount);
        // The background may be null; the level widget gets it as it is.
        _accountProgressLevelWidget.Prepare(content.accountProgressLevelIndex, content.accountProgressBackground);
    }

    /// <summary>
    /// The name starts from width 0 and flexes, so a long name takes only the room that the avatar
    /// leaves in the 440 and does not widen the slot.
    /// </summary>
    protected override Node Build() => Slot(
        Clickable(Row(
            Box(New(out _avatarWidget).Fill(Rim),
                New(out _accountProgressLevelWidget).At(Anchor.BottomRight, 14, -6).Size(46, 46),
                New(out _counterBadgeWidget).At(Anchor.TopRight, 14, 8)).On(new AvatarFrame(Palette.sand)).Size(AvatarSize, AvatarSize),
            New(out _playerNameWidget).Width(0).Flex())).With<TouchArea>().Spacing(Space.Cards).Height(AvatarSize),
        440);
}

public sealed class MailSlotWidget : SlotWidget<Context.Mail>
{
    /// <summary>
    /// Used for height, slot width and, halved to 30, for the hollow, so that all three change
    /// together.
    /// </summary>
    private const float Size = 60;

    private CounterBadgeWidget _mailCounterBadgeWidget;

    public override void Fill(Context.Mail content) => _mailCounterBadgeWidget.SetBadge(content.mailBadgesCount);

    protected override Node Build() => Slot(
        Clickable(Stack(Icon("mail", 44), New(out _mailCounterBadgeWidget).At(Anchor.TopRight, 12, 14))).On(new Hollow(Size / 2)).Height(Size), Size);
}
