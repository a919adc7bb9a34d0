/*
 * Plays as a new user would, one move per glance, until a condition holds. PlayUntil checks the
 * condition, lets Move act on what is in front, waits and calls onGlance. Move looks for a film, a
 * billiard lesson, a pointing hand and an overlay, in this order, and else leaves it to Follow,
 * which finishes a match or presses the leading button of the last menu found. A button out of
 * reach makes the move do nothing, and the next glance tries again.
 */
using System.Numerics;
using Client.Core.Modes;
using Client.Ui.Clubs;
using Client.Ui.CutScene;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.MatchResult;
using Client.Ui.Seasons;
using Client.Ui.Tutorial;
using Client.Ui.TutorialOverlay;
using Client.UI.SelectAvatarAndNicknameTutorial;
using Orvex;
using QuarnMobile.Ui.ActivityMenuComponents.NoAnimation;
using QuarnMobile.Ui.MenuSystem;
using MatchTable = Client.Core.Billiard;

namespace Journeys;

/// <summary>A new player, who clicks where a hand points, else the button that leads on, else Play. Cheats end the matches.</summary>
public sealed class Newcomer(Game game)
{
    private const double Glance = .3;

    /// <summary>Of the matches that come.</summary>
    public bool wins { get; set; } = true;

    public int clubIndex { get; set; }

    /// <summary>Comes before each move.</summary>
    public Action? onGlance { get; set; }

    /// <summary>With nothing over it.</summary>
    public bool isInLobby => game.Find<MainMenu>() is { } menu && game.Find<TutorialOverlayMenu>() == null && !game.lobby.mainFlowMenuManager.inTransition
        && game.IsInReach(menu.playButtonTutorialHole);

    /// <summary>
    /// Fails once the glances are used up: 600 seconds at .3 each allow about 2000 moves. The
    /// condition is asked only while the game is logged in, so it may rely on a login.
    /// </summary>
    public void PlayUntil(Func<bool> isThere, double seconds = 600)
    {
        for (var glances = seconds / Glance; !game.Do(() => game.isLoggedIn && isThere()); glances--)
        {
            if (glances <= 0)
                game.Fail("The new player is stuck");
            game.Do(Move);
            game.Wait(Glance);
            onGlance?.Invoke();
        }
    }

    /// <summary>
    /// A component that is found but still moving doesn't count as reached.
    /// </summary>
    public void PlayUntil<T>() where T : Component => PlayUntil(() => game.Find<T>() is { } shown && Game.IsAtRest(shown.sceneObject));

    /// <summary>
    /// The order is a priority. A film takes the move even if its skip button can't be clicked yet,
    /// whereas an overlay without a clickable full-screen button lets the menu have it.
    /// </summary>
    public void Move()
    {
        if (game.Find<CutSceneMenu>() is { } film)
            TryClick(film.skipClickRegistrator);
        else if (BilliardTutorial.instance is { } lesson)
            Practise(lesson);
        else if (game.Find<HelperHand>() is { } hand)
            game.Click(hand.rect.worldRect.center);
        else if (game.Find<TutorialOverlayMenu>() is not { } overlay || !TryClick(overlay.fullScreenClickRegistrator))
            Follow(game.FindAll<BaseMenu>().LastOrDefault(IsScreenOrDialog));
    }

    /// <summary>
    /// These menus are passed over so that the last one left is the screen or dialog that waits for
    /// an answer.
    /// </summary>
    private static bool IsScreenOrDialog(BaseMenu menu) => menu is not LobbyTopMenu && menu.GetComponent<NoAnimationActivityMenuComponent>() == null;

    /// <summary>
    /// Matches come before menus, and no menu is touched while a live match exists or the menu is
    /// in transition. Clicks joined by &amp;&amp; stop at the first that fails and start over at
    /// the next glance. The opponent search has its own arm that does nothing, because the default
    /// would press back and leave it.
    /// </summary>
    private void Follow(BaseMenu? menu)
    {
        if (game.isOnLiveTurn)
            game.FinishLiveMatch(wins);
        else if (Client.Core.Billiard8Pool.instance is { state: Client.Core.Pool8States.Control, matchResult: null })
            game.FinishMatch(wins);
        else if (game.live == null && menu is { inTransition: false })
            _ = menu switch
            {
                CharacterMenu words => TryClick(words.continueClickRegistrator),
                SelectAvatarAndNicknameTutorialMenu book => TryClick(book.avatarWidgets.Values.First().selectAvatarClickRegistrator)
                    && TryClick(book.nicknameInputWidget.randomizeNicknameClickRegistrator) && TryClick(book.continueClickRegistrator),
                MainMenu lobby => TryClick(lobby.playClickRegistrator),
                ClubSelectionMatchMenu list => ChooseClub(list),
                ClubMatchEntryMenu entry => TryClick(entry.clubMatchEntryWidget.startMatchClickRegistrator),
                MatchResultMenu result => TryClick(result.continueClickRegistrator) || TryClick(result.skipClickRegistrator),
                Client.Ui.SearchOpponent.SearchOpponentMenu => false,
                ClubMaxProgressRewardsMenu mastered => TryClick(mastered.claimClickRegistrator),
                LastChanceLeaveApproveMenu question => TryClick(question.leaveClickRegistrator),
                _ => Leave(),
            };
    }

    /// <summary>
    /// Clicks the wanted club's card if it is in reach, else pages towards it. With cards 2, 3 and
    /// 4 found, the average is 3, so club 1 pages left and club 5 right. Without cards it pages
    /// right.
    /// </summary>
    private bool ChooseClub(ClubSelectionMatchMenu list)
    {
        var cards = game.FindAll<ClubWidget>();
        return TryClick(cards.Find(card => card.clubIndex == clubIndex)?.playClickRegistrator)
            || TryClick(cards.Count > 0 && cards.Average(card => card.clubIndex) > clubIndex ? list.leftClickRegistrator : list.rightClickRegistrator);
    }

    /// <summary>
    /// Returns true only so that it fits among the switch arms.
    /// </summary>
    private bool Leave()
    {
        game.PressBack();
        return true;
    }

    /// <summary>
    /// Chooses the exercise by the English texts on the screen, so a changed wording there must be
    /// changed here too. With none of them showing, it does nothing.
    /// </summary>
    private void Practise(BilliardTutorial lesson)
    {
        if (game.FindAll<Text>().Find(label => label.text is "Let's play" or "To the club") is { } label)
        {
            TryClick(label.GetComponentInParent<IButton>());
        }
        else if (game.texts.Contains("Pull the cue and let go"))
        {
            game.Wait(.5);
            game.PullSlider();
        }
        else if (game.texts.Any(text => text.StartsWith("Drag ") || text.StartsWith("Aim ")))
        {
            // a short drag along the circle around the cue ball, on the side away from the aim
            var angle = (float)MatchTable.instance.cueAngleModel.angle;
            // The middle of the allowed range less the present angle, taken the short way round: a
            // middle of 360 and an angle of 10 give 350, which becomes -10 degrees.
            var miss = float.DegreesToRadians(float.Ieee754Remainder((lesson.practiceHitTapAimAngleRange.min + lesson.practiceHitTapAimAngleRange.max) / 2 - angle, 360));
            var ball = MatchTable.instance.billiardCamera.GetScreenPosition(new Vector3(.6f, 0, -.035f));
            var from = new Vector2(0, -150 * game.engine.density);
            // One move turns by at most one radian, about 57 degrees, so a miss of 90 degrees
            // takes more than one.
            game.Drag(ball + from, ball + Vector2.Transform(from, Matrix3x2.CreateRotation(-Math.Clamp(miss, -1, 1))));
        }
    }

    /// <summary>
    /// Accepts null and anything that isn't a component, and returns false for them as for an
    /// inactive object or one without a place to click. Callers can therefore pass lookups that
    /// found nothing and chain alternatives with ||. True means that a click was made, not that it
    /// had an effect.
    /// </summary>
    private bool TryClick(object? button)
    {
        if (button is not Component { sceneObject: { activeInHierarchy: true } target } || game.engine.pointer.FindPlace(target) is not { } place)
            return false;
        game.Click(place);
        return true;
    }
}
