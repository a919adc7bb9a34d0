using Common.Core.Pool8Match.Boosters;
using Common.Matches;
using Quelnum;
using Buff = Common.Matchmaking.Protocols.OpponentProfile.ServerContext.CoreParametersBoosterInfo.Buff;
using Move = Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext.ParticipantMove;

namespace LocalServer.Matches;

/// <summary>One side of a match. It outlasts its player's connections; the house bot's never has one.</summary>
internal sealed class Seat
{
    public Seat(LiveMatch match, int index, Entrant entrant)
    {
        (this.match, this.index, this.entrant) = (match, index, entrant);
        gestures = [turn = new(this), pull = new(this), drag = new(this), spin = new(this)];
    }

    public LiveMatch match { get; }
    public int index { get; }
    public Entrant entrant { get; }
    public string token { get; } = Accounts.CreateToken();
    public List<Move> moves { get; } = [];

    public CueTurn turn { get; }
    public CuePull pull { get; }
    public BallDrag drag { get; }
    public SpinMove spin { get; }
    public IGesture[] gestures { get; }

    public Line? line { get; set; }
    public TimeSpan? awaySince { get; set; }
    public int timeoutsInARow { get; set; }

    public Seat other => match.seats[1 - index];
    public Account? account => (entrant as PlayerEntrant)?.account;
    public string cueKey => entrant.profile.cue.key;
    public float breakWeight => Boost<Buff.FirstStrikeProbabilityEffect>(1);
    public IEnumerable<Buff.BaseEffect> effects => entrant.profile.coreParametersBooster?.buffs.SelectMany(buff => buff.effects) ?? [];

    public float Boost<TEffect>(float value) where TEffect : Buff.BaseCoreParameterEffect => effects.OfType<TEffect>()
        .Where(effect => effect.isActive)
        .Aggregate(value, (boosted, effect) => Pool8MatchBuffEffect.Raise(boosted, (float)quelnum.FromRaw(effect.value)));

    /// <summary>Also a match that was called off ends so: any other code restarts the game.</summary>
    public void Close()
    {
        line?.Close(IConnection.DisconnectCodes.SuccessMatchFinish);
        line = null;
    }
}
