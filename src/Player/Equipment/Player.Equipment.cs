namespace Client.Player;

public partial interface IPlayer
{
    CuesCollection.IModel cuesCollectionModel { get; }
    CuesCollection.IController cuesCollectionController { get; }
    CuesCollection.IEvents cuesCollectionEvents { get; }
    CuesProgression.IModel cuesProgressionModel { get; }
    CuesProgression.IEvents cuesProgressionEvents { get; }
    CuesUpgrade.ISoftBuyer cuesUpgradeSoftBuyer { get; }
    CuesCollectionProgression.IModel cuesCollectionProgressionModel { get; }
    CuesCollectionProgression.IController cuesCollectionProgressionController { get; }
    CuesCollectionProgression.IEvents cuesCollectionProgressionEvents { get; }
    CuesCharge.IModel cueChargesModel { get; }
    CuesCharge.IController cueChargesController { get; }
    CuesCharge.IEvents cueChargesEvents { get; }
    CuesCharge.IChargeUpBuyer cueChargeUpBuyer { get; }
    Deck.IModel deckModel { get; }
    Deck.IController deckController { get; }
    Deck.IEvents deckEvents { get; }
    ReactionsCollection.IModel reactionsCollectionModel { get; }
    ReactionsCollection.IController reactionsCollectionController { get; }
    ReactionsCollection.IEvents reactionsCollectionEvents { get; }
    ReactionSource.IModel reactionSourceModel { get; }
    ReactionsDeck.IModel reactionsDeckModel { get; }
    ReactionsDeck.IController reactionsDeckController { get; }
    ReactionsDeck.IEvents reactionsDeckEvents { get; }
}

partial class Player
{
    private readonly CuesCollection.PlayerComponent _cuesCollection;
    private readonly CuesProgression.PlayerComponent _cuesProgression;
    private readonly CuesUpgrade.PlayerComponent _cuesUpgrade;
    private readonly CuesCollectionProgression.PlayerComponent _cuesCollectionProgression;
    private readonly CuesCharge.PlayerComponent _cueCharges;
    private readonly Deck.PlayerComponent _deck;
    private readonly ReactionsCollection.PlayerComponent _reactionsCollection;
    private readonly ReactionSource.PlayerComponent _reactionSource;
    private readonly ReactionsDeck.PlayerComponent _reactionsDeck;

    public CuesCollection.IModel cuesCollectionModel => _cuesCollection;
    public CuesCollection.IController cuesCollectionController => _cuesCollection;
    public CuesCollection.IEvents cuesCollectionEvents => _cuesCollection;
    public CuesProgression.IModel cuesProgressionModel => _cuesProgression;
    public CuesProgression.IEvents cuesProgressionEvents => _cuesProgression;
    public CuesUpgrade.ISoftBuyer cuesUpgradeSoftBuyer => _cuesUpgrade;
    public CuesCollectionProgression.IModel cuesCollectionProgressionModel => _cuesCollectionProgression;
    public CuesCollectionProgression.IController cuesCollectionProgressionController => _cuesCollectionProgression;
    public CuesCollectionProgression.IEvents cuesCollectionProgressionEvents => _cuesCollectionProgression;
    public CuesCharge.IModel cueChargesModel => _cueCharges;
    public CuesCharge.IController cueChargesController => _cueCharges;
    public CuesCharge.IEvents cueChargesEvents => _cueCharges;
    public CuesCharge.IChargeUpBuyer cueChargeUpBuyer => _cueCharges;
    public Deck.IModel deckModel => _deck;
    public Deck.IController deckController => _deck;
    public Deck.IEvents deckEvents => _deck;
    public ReactionsCollection.IModel reactionsCollectionModel => _reactionsCollection;
    public ReactionsCollection.IController reactionsCollectionController => _reactionsCollection;
    public ReactionsCollection.IEvents reactionsCollectionEvents => _reactionsCollection;
    public ReactionSource.IModel reactionSourceModel => _reactionSource;
    public ReactionsDeck.IModel reactionsDeckModel => _reactionsDeck;
    public ReactionsDeck.IController reactionsDeckController => _reactionsDeck;
    public ReactionsDeck.IEvents reactionsDeckEvents => _reactionsDeck;
}
