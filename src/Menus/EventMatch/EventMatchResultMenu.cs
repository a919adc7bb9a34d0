using System.Collections;
using Art.Events;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.MatchResult;
using Client.Ui.MatchShows;
using Client.Ui.Seasons;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;
using Common.Helpers;
using Common.Localization;
using Common.Sounds;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.WinStreak;

/// <summary>What the match of an event has brought the player.</summary>
public sealed record EventMatchOutcome(bool isWon, AccountProgressAppliedGood? experience, int seasonTokens);

/// <summary>Tells the outcome of a match in a win streak or the brawl. Its steps are run one after another, each to its end.</summary>
[Original("Prefabs/Menus/Events/EventMatchResultMenu")]
public sealed class EventMatchResultMenu : BaseMenu, IMenu<EventMatchResultMenu.Context>
{
    private const float CardsY = 20;
    private const float MissionsInterval = .25f;

    private Surface _room;
    private Image _logo;
    private Text _title;
    private ParticleSystem _confetti;
    private UiInputClickRegistrator _continueClickRegistrator;
    private UiInputClickRegistrator _skipClickRegistrator;
    private PlayerCardWidget _playerCardWidget;
    private PlayerAnimationController _playerAnimationController;
    private OpponentCardWidget _opponentCardWidget;
    private OpponentAnimationController _opponentAnimationController;
    private MatchResultMissionsProgressWidget _missionsProgressWidget;
    private Clips _clips;
    private IAsyncOperation? _step;

    public IClickRegistrator continueClickRegistrator => _continueClickRegistrator;
    public IClickRegistrator skipClickRegistrator => _skipClickRegistrator;
    public MatchResultMissionsProgressWidget missionsProgressWidget => _missionsProgressWidget;

    public void Prepare(Context context)
    {
        (_room.picture, _logo.sprite) = (context.look.room, context.look.logoSprite);
        _opponentCardWidget.SetRoom(context.look.room);
        MatchResultMenu.Fill(_playerCardWidget, context.player, context.player.accountProgressLevelIndex);
        MatchResultMenu.Fill(_opponentCardWidget, context.opponent, context.opponent.accountProgressLevelIndex);
        _playerCardWidget.SetNoReward();
        _missionsProgressWidget.sceneObject.SetActive(false);
        _clips.Rewind();
        _playerAnimationController.Rewind();
        _opponentAnimationController.Rewind();
    }

    /// <summary>Can be seen while the result is still on its way.</summary>
    public IAsyncOperation ShowParticipants() => StartStep(_clips.Play(_clips.participants, new CancellationToken()));

    /// <param name="playingSounds">Gets the sounds that the caller is to stop when the menu closes.</param>
    public IAsyncOperation ShowMatchResult(EventMatchOutcome outcome, ICancellationToken skip, List<ISound> playingSounds) =>
        StartStep(MatchResultProcess(outcome, skip, playingSounds));

    public IAsyncOperation ShowMissionResult(MissionNotificationCardWidget.Context[] missions, ICancellationToken skip) =>
        StartStep(MissionResultProcess(missions, skip));

    public IAsyncOperation ShowFinalResult(ICancellationToken skip) => StartStep(_clips.Play(_clips.finish, skip));

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(EventLook.ember,
            new(new("Marlowe", false), MatchShowExamples.Avatar("fox"), 128, 23), new(new("Ottoline", true), MatchShowExamples.Avatar("cat"), 140, 20)));
        StartProcedure(ExampleProcess());

        IEnumerator ExampleProcess()
        {
            yield return null;
            var skipped = new CancellationToken();
            skipped.CancelRequest();
            yield return _clips.Play(_clips.participants, skipped);
            yield return MatchResultProcess(new(true, new() { experience = 90, levelUpRewards = [], modifiers = [] }, 4), skipped, []);
            ShowFinalResult(skipped);
        }
    }

    protected override Node Build()
    {
        var stage = Box(
            New(out _opponentCardWidget).At(Anchor.Center, CardOffset, CardsY).As(out _opponentAnimationController).As(out var opponent),
            New(out _playerCardWidget).At(Anchor.Center, -CardOffset, CardsY).As(out _playerAnimationController).As(out var player),
            Box().At(Anchor.Center, 0, CardsY).Size(320, 320).As(out _logo),
            Text("", Triumph).At(Anchor.Center, 0, 430).As(out _title).As(out var title),
            New(out _missionsProgressWidget).At(Anchor.Center, CardOffset, CardsY).As(out var missions),
            ClickArea().Style(Closes).Name("Skip").As(out _skipClickRegistrator).As(out var skip),
            Text("ResultSkip", Strong).At(Anchor.Center, 0, -450).Style(ClickThrough).As(out var skipHint),
            BigButton(Start, "ResultContinue").At(Anchor.Center, 0, -450).Width(360).Style(LeadsBack).As(out _continueClickRegistrator).As(out var proceed))
            .Fill().As(out _clips);
        _playerAnimationController.SetUp(_playerCardWidget);
        _opponentAnimationController.SetUp(_opponentCardWidget);
        foreach (var card in (BaseCard[])[_playerCardWidget, _opponentCardWidget])
            Array.ForEach([card.ratingRoot, card.ratingDiff.root, card.softDiff.root], part => part.Active(false));

        var (experience, tokens) = (_playerCardWidget.experienceDiff.root, _playerCardWidget.seasonTokensDiff.root);
        _clips.hidden.Hide(player, opponent, title, experience, tokens, missions).Switch(_ => SetFinished(false), 0);
        _clips.participants.SlideIn(player, -1).SlideIn(opponent, 1);
        _clips.start.Appear(title);
        _clips.experience.Appear(experience);
        _clips.seasonTokens.Appear(tokens);
        _clips.missions.Vanish(opponent).Appear(missions);
        _clips.finish.Switch(SetFinished, 0).Appear(proceed);
        return Screen(stage, Confetti(out _confetti)).As(out _room);

        void SetFinished(bool isFinished)
        {
            skip.Active(!isFinished);
            skipHint.Active(!isFinished);
            proceed.Active(isFinished);
        }
    }

    private IAsyncOperation StartStep(IEnumerator step) =>
        _step = _step is { isFinished: false } ? throw new Exception("Animation is already running!") : this.StartOperation(step);

    /// <summary>A winner sees the league's bonus added afterwards; a loser gets the sum at once.</summary>
    private IEnumerator MatchResultProcess(EventMatchOutcome outcome, ICancellationToken skip, List<ISound> playingSounds)
    {
        var bonuses = outcome is { isWon: true, experience.modifiers: { } modifiers } ? modifiers.OfType<LeagueAccountProgressModifier>().ToArray() : [];
        var experience = (outcome.experience?.totalExperienceDiff ?? 0) - bonuses.Sum(bonus => bonus.afterModification - bonus.beforeModification);
        _title.text = Texts.Get(outcome.isWon ? "YouWin" : "ResultLost");
        (outcome.isWon ? Triumph : Display).ApplyTo(_title);
        _playerCardWidget.SetAccountProgressExperienceDiff(experience);
        _playerCardWidget.SetSeasonTokensDiff(outcome.isWon ? outcome.seasonTokens : 0);
        yield return _clips.Play(_clips.start, skip);

        if (outcome.isWon)
        {
            Play(sounds => sounds.matchResultPanelsAppearSoundName);
            _confetti.Play();
        }

        Play(sounds => sounds.matchResultWinnerAppearSoundName);
        yield return (outcome.isWon ? _playerAnimationController : (BaseAnimationController)_opponentAnimationController).PlayWinnerAnimation(skip);
        Play(sounds => sounds.matchResultPanelsAppearSoundName);
        yield return _clips.Play(_clips.experience, skip);
        if (outcome.isWon)
            yield return _clips.Play(_clips.seasonTokens, skip);

        foreach (var bonus in bonuses.Where(bonus => bonus.afterModification > bonus.beforeModification))
        {
            _playerCardWidget.SetAccountProgressBonus(experience, bonus.multiplier.ApplyTo(experience), bonus.multiplier);
            yield return _playerAnimationController.PlayAccountProgressBonusAnimationClip(skip);
        }

        void Play(Func<SoundsConfig, string> soundName)
        {
            if (SoundsConfigContainer.Play(soundName) is { } sound)
                playingSounds.Add(sound);
        }
    }

    private IEnumerator MissionResultProcess(MissionNotificationCardWidget.Context[] missions, ICancellationToken skip)
    {
        _missionsProgressWidget.sceneObject.SetActive(true);
        _missionsProgressWidget.Prepare(missions);
        yield return _clips.Play(_clips.missions, skip);
        yield return _missionsProgressWidget.PlayMissionsProgressFillAnimation(skip, MissionsInterval, animationSpeed: 1);
    }

    public sealed record Context(EventLook look, MatchResultMenu.Participant player, MatchResultMenu.Participant opponent);

    private sealed class Clips : ResultClips
    {
        public Clip hidden => rewound;
        public Clip participants => field ??= Clip(.55f);
        public Clip start => field ??= Clip(.3f);
        public Clip experience => field ??= Clip(.3f);
        public Clip seasonTokens => field ??= Clip(.3f);
        public Clip missions => field ??= Clip(.3f);
        public Clip finish => field ??= Clip(.3f);

        public IEnumerator Play(Clip clip, ICancellationToken skip) => PlayAnimation(clip, skip);
    }
}
