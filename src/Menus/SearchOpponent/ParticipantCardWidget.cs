/*
 * Lays out a player's column for the screen before a match and fills it with that player's data.
 * Build creates the children and hands them back into the fields, so SetParameters and SetNickname
 * need a built card. Below the portrait come up to two companion cards that share one layout: the
 * base class draws the icon, name and coloured ground, and each subclass only picks what to pass
 * to it. SearchOpponentMenu takes the rating and the stake counter from here to hide the one and
 * animate the other.
 */
using Art.Theme;
using Client.Ui.Base;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Pool8.UI;
using Common.Ui.Views;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SearchOpponent;

/// <summary>One of the two who are about to play, with their stake and what they bring along.</summary>
public sealed class ParticipantCardWidget(bool isOwn, bool hasStake) : KelvoBehavior
{
    public const float Height = 640;
    public const float PortraitSize = 260;

    private ProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private PlayerNameWidget _nickname;
    private Text _rating;
    private SceneObject _ratingRoot;
    private SimpleCounterAnimationWidget _betCounter;
    private AssistantCardWidget _assistantCardWidget;
    private CoreParametersBoosterCardWidget _coreParametersBoosterCardWidget;

    internal SceneObject ratingRoot => _ratingRoot;
    internal SimpleCounterAnimationWidget betCounter => _betCounter;

    public void SetParameters(
        Nickname nickname, ProfileAvatarView avatarView, long rating, long bet, int accountProgressLevelIndex, SceneObject? levelBackground = null,
        AssistantView? assistantView = null, BoosterView? boosterView = null)
    {
        SetNickname(nickname);
        _avatarWidget.Prepare(avatarView);
        _rating.text = $"{rating}";
        // Prepared to run down to zero: a bet of 500 counts from 500 to 0 while the finish clip
        // sends its chips to the pot.
        _betCounter.PrepareAnimation(bet, 0);
        _accountProgressLevelWidget.Prepare(accountProgressLevelIndex, levelBackground);
        // Null for a missing view, for a state other than AvailableState and for a discharged
        // assistant, and each of these hides the card.
        var assistant = assistantView?.baseState is AssistantView.AvailableState { IsDischarged: false } awake ? awake : null;
        _assistantCardWidget.sceneObject.SetActive(assistant != null);
        if (assistant != null)
            _assistantCardWidget.Fill(assistant.assistantIcon, assistant.assistantShortName);
        // Set both ways on every call, so a card that is filled again does not keep the companion
        // of the player before.
        _coreParametersBoosterCardWidget.sceneObject.SetActive(boosterView != null);
        if (boosterView != null)
            _coreParametersBoosterCardWidget.Fill(boosterView);
    }

    public void SetNickname(Nickname nickname) => _nickname.SetText(nickname.value, nickname.isPremium);

    /// <summary>
    /// The stake row is built even when hasStake is false and is then only inactive, so _betCounter
    /// exists and SetParameters can prepare it without asking.
    /// </summary>
    protected override Node Build() => PlayerCard(isOwn,
            Spacer(),
            Portrait(PortraitSize, out _avatarWidget, out _accountProgressLevelWidget),
            New(static () => new PlayerNameWidget(Title, Anchor.Center), out _nickname),
            Amount("trophy", out _rating, RowNumber).As(out _ratingRoot),
            Spacer(),
            // as high without companions, so that both players' portraits stand in line
            Row(New(out _assistantCardWidget), New(out _coreParametersBoosterCardWidget)).Spacing(Space.Cards).Height(CompanionCardWidget.Size),
            ListRow(Text("ClubEntry", Strong).Flex(), Icon("coin", 48), Count(CardNumber, out _betCounter)).Padding(Space.Cards, 0).Active(hasStake))
        .Height(Height);

    public sealed record Nickname(string value, bool isPremium);
}

/// <summary>A small picture and the name of something that a player brings along.</summary>
public abstract class CompanionCardWidget : KelvoBehavior
{
    public const float Size = 56;

    private Surface _ground;
    private Image _icon;
    private Text _name;

    /// <summary>
    /// The subclasses' Fill methods have the same name but fewer arguments, so their calls with
    /// three arguments end here.
    /// </summary>
    protected void Fill(Sprite icon, string title, SKColor color)
    {
        (_icon.sprite, _name.text) = (icon, title);
        // The ground is made anew with each fill because its colour comes with the content, as a
        // booster's does from its own gradient.
        _ground.picture = new PictureField(color, false, Corner.Price);
    }

    protected override Node Build() => Row(
            Box(Box().Fill(Space.Tiny).As(out _icon)).Size(Size, Size).As(out _ground),
            Text("", Small).Style(Wrapped).As(out _name))
        .Spacing(Space.Small);
}

public sealed class AssistantCardWidget : CompanionCardWidget
{
    public void Fill(Sprite assistantIcon, string assistantName) => Fill(assistantIcon, assistantName, Palette.Of(Rarity.Premium));
}

public sealed class CoreParametersBoosterCardWidget : CompanionCardWidget
{
    public void Fill(BoosterView booster) => Fill(booster.boosterIcon, booster.boosterName, booster.cardBackgroundGradient.Middle());
}
