/*
 * Makes the clips that move the result screen as a whole and plays them on request. SetUp runs
 * while the menu is being built and describes each clip by the nodes and counters of a Stage. No
 * amounts are known at that time, so the counters must be prepared before a clip that counts is
 * played. The Play methods only pass their clip and the skip token to PlayAnimation; the order of
 * the clips is decided by the menu and its Run.
 */
using System.Collections;
using Client.Ui.MatchShows;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Orvex;

namespace Client.Ui.MatchResult;

/// <summary>The clips of the whole result screen.</summary>
public sealed class ResultAnimationController : ResultClips
{
    /// <summary>
    /// The clips are null until SetUp has run, so no Play method may be called before it.
    /// </summary>
    private Clip _startShowAnimation;
    private Clip _startShowFirstMatchWinAnimation;
    private Clip _startShowFirstMatchLoseAnimation;
    private Clip _ratingResultAnimation;
    private Clip _softResultAnimation;
    private Clip _seasonTokensResultAnimation;
    private Clip _accountProgressExperienceResultAnimation;
    private Clip _playerSoftResultAnimation;
    private Clip _opponentSoftResultAnimation;
    private Clip _missionsProgressAnimation;
    private Clip _finishShowAnimation;
    private Clip _adWatchedAnimation;

    public IEnumerator PlayStartShowAnimation(ICancellationToken token) => PlayAnimation(_startShowAnimation, token);

    public IEnumerator PlayStartShowFirstMatchWinAnimation(ICancellationToken token) => PlayAnimation(_startShowFirstMatchWinAnimation, token);

    public IEnumerator PlayStartShowFirstMatchLoseAnimation(ICancellationToken token) => PlayAnimation(_startShowFirstMatchLoseAnimation, token);

    public IEnumerator PlayRatingResultAnimation(ICancellationToken token) => PlayAnimation(_ratingResultAnimation, token);

    public IEnumerator PlaySoftResultAnimation(ICancellationToken token) => PlayAnimation(_softResultAnimation, token);

    public IEnumerator PlaySeasonTokensResultAnimation(ICancellationToken token) => PlayAnimation(_seasonTokensResultAnimation, token);

    public IEnumerator PlayAccountProgressExperienceResultAnimation(ICancellationToken token) => PlayAnimation(_accountProgressExperienceResultAnimation, token);

    public IEnumerator PlayPlayerSoftResultAnimation(ICancellationToken token) => PlayAnimation(_playerSoftResultAnimation, token);

    public IEnumerator PlayOpponentSoftResultAnimation(ICancellationToken token) => PlayAnimation(_opponentSoftResultAnimation, token);

    public IEnumerator PlayMissionsProgressAnimation(ICancellationToken token) => PlayAnimation(_missionsProgressAnimation, token);

    public IEnumerator PlayFinishShowAnimation(ICancellationToken token) => PlayAnimation(_finishShowAnimation, token);

    public IEnumerator PlayAdWatchedAnimation(ICancellationToken token) => PlayAnimation(_adWatchedAnimation, token);

    internal void SetUp(Stage stage)
    {
        var (player, opponent) = (stage.player, stage.opponent);
        // The state that Rewind returns to: what the start clips and gain clips bring in is
        // hidden. The switch ignores its flag, so skip is on and continue is off whichever way it
        // is called.
        rewound.Hide(new(player.sceneObject), new(opponent.sceneObject), stage.title, stage.pot, stage.character)
            .Hide(player.ratingDiff.root, player.softDiff.root, player.experienceDiff.root, player.seasonTokensDiff.root)
            .Hide(opponent.ratingDiff.root, opponent.softDiff.root)
            .Switch(_ => stage.SetFinished(false), 0);
        // The opponent slides in with 1 and the player, in Start, with -1, matching their places
        // on either side of the middle.
        _startShowAnimation = Start(stage, showsRating: true).SlideIn(new(opponent.sceneObject), 1);
        _startShowFirstMatchWinAnimation = Start(stage, showsRating: false).SlideIn(new(opponent.sceneObject), 1);
        // The character comes in where the opponent would stand, and the opponent's card stays
        // hidden from the rewind.
        _startShowFirstMatchLoseAnimation = Start(stage, showsRating: false).SlideIn(stage.character, 1);
        _ratingResultAnimation = Clip(.3f).Appear(player.ratingDiff.root).Appear(opponent.ratingDiff.root);
        _softResultAnimation = Clip(.3f).Appear(player.softDiff.root).Appear(opponent.softDiff.root);
        _accountProgressExperienceResultAnimation = Clip(.3f).Appear(player.experienceDiff.root);
        _seasonTokensResultAnimation = Clip(.3f).Appear(player.seasonTokensDiff.root);
        _playerSoftResultAnimation = PayOut(stage, player);
        _opponentSoftResultAnimation = PayOut(stage, opponent);
        // The opponent's card begins to go at 0 and the missions come at .2, because both stand in
        // the same place.
        _missionsProgressAnimation = Clip(.5f).Vanish(new(opponent.sceneObject), 0).Appear(stage.missions, .2f);
        // Here the flag is passed on, unlike in the rewound state, so playing the clip turns the
        // finished state on.
        _finishShowAnimation = Clip(.3f).Switch(stage.SetFinished, 0).Appear(stage.proceed);
        _adWatchedAnimation = Clip(.3f).Switch(isOn => stage.adBonus.Active(isOn), 0, .1f);
    }

    /// <summary>
    /// The opening that all three start clips share: the player's card at once, the title at .15
    /// and the pot at .25. The caller adds who slides in on the other side.
    /// </summary>
    private Clip Start(Stage stage, bool showsRating)
    {
        var (player, opponent) = (stage.player, stage.opponent);
        var clip = Clip(.55f).SlideIn(new(player.sceneObject), -1).Appear(stage.title, .15f).Appear(stage.pot, .25f);
        // Sets the rating and experience rows for the whole telling, whatever the switch's own
        // flag says. It would also switch on a row that was turned off before, so the check for
        // zero experience on the player's card has to run after this clip.
        foreach (var part in (Node[])[player.ratingRoot, player.ratingDiff.root, player.experienceDiff.root, opponent.ratingRoot, opponent.ratingDiff.root])
            clip.Switch(_ => part.Active(showsRating), 0);
        return clip;
    }

    /// <summary>
    /// Pays the pot out to one card. Chips and the pot's countdown start at 0, the winner's count
    /// only at .35, so the first chips are under way by then. The pot vanishes at 1.05, within the
    /// clip's 1.25. The amounts come from the counters: Prepare sets the pot's, SetSoftDiff the
    /// winner's.
    /// </summary>
    private Clip PayOut(Stage stage, BaseCard winner)
    {
        var clip = CountChips(Clip(1.25f), winner.softDiff.counter, .35f, 1).Count(stage.potCounter, 0, .7f).Vanish(stage.pot, 1.05f);
        stage.chips.AddTo(clip, stage.pot.rect, winner.softDiff.counter.rect, 0, 1);
        return clip;
    }

    /// <summary>All that the clips move.</summary>
    internal sealed record Stage(
        PlayerCardWidget player, OpponentCardWidget opponent, Node title, Node pot, BaseCounterAnimationWidget potCounter, ChipsStream chips,
        Node character, Node skip, Node skipHint, Node proceed, Node adBonus, Node missions)
    {
        /// <summary>
        /// Skip area and hint are active exactly when the continue button is not, so a click cannot
        /// mean both.
        /// </summary>
        public void SetFinished(bool isFinished)
        {
            skip.Active(!isFinished);
            skipHint.Active(!isFinished);
            proceed.Active(isFinished);
        }
    }
}
