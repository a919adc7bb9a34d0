/*
 * Plays through the onboarding with simulated mouse input and saves a picture at each new stage.
 * Begin starts Play, a loop that looks at what is on screen and takes one step per pass: a click,
 * a practice shot, a turn or the next menu. A step that finds nothing to press simply ends, and a
 * later pass tries again. OnUpdate watches over the run and ends it with an error when Play stops
 * or takes too long.
 */
using System.Collections;
using System.Numerics;
using Client.Core.IntroTutorial;
using Client.Core.Modes;
using Client.PlatformOrvex;
using Client.Scenarios;
using Client.Ui.CutScene;
using Client.Ui.EulaMenu;
using Client.Ui.MatchEntry;
using Client.Ui.MatchResult;
using Client.Ui.Tutorial;
using Client.Ui.TutorialOverlay;
using Client.UI.SelectAvatarAndNicknameTutorial;
using Common.Core.Pool8.Scenarios;
using Common.Ui.Buttons;
using Desktop;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using LiveTable = Common.Core.Pool8.Root.Root;
using MatchTable = Client.Core.Billiard;

/// A new player with a mouse: registers, follows the onboarding as far as the lobby, keeps pictures of it all, and closes the game.
/// The first match can't be given up, so a cheat ends the matches.
internal sealed class TestPlayer : KelvoBehavior
{
    private const float LongestSeconds = 240;
    private const int Mouse = -1;

    /// <summary>
    /// Names of the pictures already saved; Save skips a name it has seen, so retries keep the
    /// first picture.
    /// </summary>
    private readonly HashSet<string> _pictures = [];
    private Window _window = null!;
    private string _folder = "";
    private bool _hasBroken;
    private Procedure _play = null!;

    private LobbyMainFlowScenariosContext? lobby => Lifecycle.Find(engine)?.root.scenarioRunner?.lobby;

    public static void Begin(Window window, string folder)
    {
        var player = new SceneObject("Test player").AddComponent<TestPlayer>();
        player.engine.scenes.Keep(player.sceneObject);
        (player._window, player._folder) = (window, folder);
        player._play = player.StartProcedure(player.Play());
    }

    protected override void OnUpdate()
    {
        // Both conditions must hold for the run to go on, so a Play that has stopped is reported
        // at once and not after 240 seconds.
        if (_play.isRunning && frame.realtimeSinceStartup < LongestSeconds)
            return;
        engine.Quit(1);
        engine.log.Error("The new player never came to the lobby");
        Save("stuck");
    }

    private IEnumerator Play()
    {
        // The helper hand in the tutorial overlay marks the lobby and is the only way out of this
        // loop.
        while (Find<TutorialOverlayMenu>()?.GetComponentInChildren<HelperHand>() == null)
        {
            yield return Wait(.3f);
            // The first match wins, so a consent sheet goes before a film, a lesson, a match or a
            // menu.
            if (engine.scenes.persistent.Find<ConsentSheet>()?.GetComponentInChildren<UiInputClickRegistrator>() is { } noConsent)
                yield return Click(noConsent);
            else if (Find<CutSceneMenu>() is { } film)
                yield return Click(film.skipClickRegistrator, "film");
            else if (BilliardTutorial.instance is { } lesson)
                yield return Practise(lesson);
            else if (LiveTable.Find()?.match is { } match)
                yield return TakeTurn(match);
            else if (lobby?.mainFlowMenuManager.inTransition != true)
                yield return GoOn();
        }
        yield return Wait(.5f);
        Save("lobby");
        engine.Quit();
    }

    /// <summary>
    /// Also runs while there is no lobby, since Play's last condition compares null with true and
    /// passes.
    /// </summary>
    private IEnumerator GoOn()
    {
        if (Find<EulaMenu>() is { } welcome)
        {
            yield return Click(welcome.GetComponentInChildren<Slider>()!);
            yield return Click(welcome.playInputClickRegistrator, "welcome");
        }
        else if (Find<SelectAvatarAndNicknameTutorialMenu>() is { } book)
        {
            yield return Click(book.avatarWidgets.Values.First().selectAvatarClickRegistrator);
            yield return Click(book.nicknameInputWidget.randomizeNicknameClickRegistrator);
            yield return Click(book.continueClickRegistrator, "name");
        }
        else if (Find<CharacterMenu>() is { } words)
        {
            yield return Click(words.continueClickRegistrator, "host");
        }
        else if (Find<ClubMatchEntryMenu>() is { } entry)
        {
            yield return Click(entry.clubMatchEntryWidget.startMatchClickRegistrator, "entry");
        }
        else if (Find<MatchResultMenu>() is { } result)
        {
            yield return Click(result.skipClickRegistrator);
            yield return Click(result.continueClickRegistrator, "result");
        }
        else if (_hasBroken)
        {
            // out of a reveal or the league
            engine.PressBack();
        }
    }

    private IEnumerator Practise(BilliardTutorial lesson)
    {
        // The range is the span of cue angles, in degrees, that the lesson accepts.
        var (table, range) = (MatchTable.instance, lesson.practiceHitTapAimAngleRange);
        var buttons = engine.canvases.SelectMany(canvas => canvas.GetComponentsInChildren<CoreTutorialDialog>())
            .Select(dialog => dialog.GetComponentInChildren<IButton>());
        // A dialog's button counts only if the pointer can reach it; dialogs without one give
        // null, which OfType drops.
        if (buttons.OfType<Component>().FirstOrDefault(button => engine.pointer.FindPlace(button.sceneObject) != null) is { } next)
            return Click(next, "practice");
        if (table.cueBallModel.ball is not { } cueBall)
            return Wait(0);
        // The remainder is the shortest signed turn, between -180 and 180. With the middle of the
        // range at 10 and the cue at 350, the difference of -340 becomes 20.
        var miss = float.Ieee754Remainder((range.min + range.max) / 2 - (float)table.cueAngleModel.angle, 360);
        if (Math.Abs(miss) < (range.max - range.min) / 2)
            return Shoot("practice shot");
        var ball = table.billiardCamera.GetScreenPosition(cueBall.viewTransform.position);
        var arm = new Vector2(0, -150 * engine.density);
        // Drags around the ball by the angle still missing, at most 1 radian or about 57 degrees.
        // A miss of 90 therefore leaves the rest to later passes.
        return Drag(ball + arm, ball + Vector2.Transform(arm, Matrix3x2.CreateRotation(-Math.Clamp(float.DegreesToRadians(miss), -1, 1))));
    }

    private IEnumerator TakeTurn(CoreScenarioContext match)
    {
        // Also leaves when components is null, so the caller needn't check.
        if (match.components is not { controllingParticipant.isPlayerTurn: true, isAiming: true })
            yield break;
        if (!_hasBroken)
        {
            // the message about the turn covers the table
            yield return Wait(3);
            Save("turn");
            yield return Shoot("pull");
            yield return Wait(1.5f);
            // Still aiming means that the pull didn't release a shot; the next pass then tries the
            // break again.
            _hasBroken = !match.components.isAiming;
            if (!_hasBroken)
                yield break;
            Save("break");
            yield return Wait(4);
        }
        // Reached right after the first break, and in later matches without any shot, because
        // _hasBroken stays true.
        lobby!.cheatMatchHolderContainer.matchHolder!.ForcedFinishMatch(new() { isWin = true, history = new() });
        yield return Wait(2);
    }

    /// <summary>
    /// Menus in transition are left out, so nothing is clicked while it moves; of several canvases
    /// the last one counts.
    /// </summary>
    private T? Find<T>() where T : BaseMenu => engine.canvases.Select(canvas => canvas.GetComponent<T>()).LastOrDefault(menu => menu is { inTransition: false });

    private IEnumerator Click(object button, string? picture = null)
    {
        // Without a place to press, nothing is clicked and no picture is taken.
        if (engine.pointer.FindPlace(((Component)button).sceneObject) is not { } place)
            yield break;
        Save(picture);
        engine.pointer.Press(Mouse, place);
        // Leaves a frame between press and release, so that they don't fall into the same one.
        yield return null;
        engine.pointer.Release(Mouse, place);
        yield return Wait(.2f);
    }

    /// The slider, from its grip down.
    private IEnumerator Shoot(string picture)
    {
        var grip = new Vector2(88 * engine.density, engine.screenSize.Y * .7f);
        return Drag(grip, grip - new Vector2(0, 360 * engine.density), picture);
    }

    private IEnumerator Drag(Vector2 from, Vector2 to, string? picture = null)
    {
        // A float, because step / Steps would be 0 in whole numbers until the last step. The moves
        // go from 1/15 of the way to exactly the end.
        const float Steps = 15;
        engine.pointer.Press(Mouse, from);
        for (var step = 1; step <= Steps; step++)
        {
            yield return null;
            engine.pointer.Move(Mouse, Vector2.Lerp(from, to, step / Steps));
        }
        yield return Wait(.2f);
        // Taken before the release, so the picture shows the cue still pulled.
        Save(picture);
        engine.pointer.Release(Mouse, to);
    }

    /// Saving a picture makes a long frame, which doesn't count.
    private static IEnumerator Wait(float seconds)
    {
        yield return null;
        yield return new WaitRealSeconds(seconds);
    }

    private void Save(string? name)
    {
        if (name != null && _pictures.Add(name))
            _window.SavePicture(Path.Combine(_folder, $"{name}.png"));
    }
}
