/// <summary>A screen on the walk, and what its frames took.</summary>
/// <param name="button">What leads here from the stop above: a button's label, or the class of a widget that holds one.</param>
internal sealed record Stop(string name, string button, params Stop[] further)
{
    public const string Header = """
        | screen | longest frame, first, ms | again, ms | 95 % of frames, ms | processor time a frame, ms |
        |---|---|---|---|---|
        """;

    public const string Escape = "the key";
    public const string Pull = "the slider";

    public static readonly Stop lobby = new("lobby", "",
        new("shop", "Shop", new("offers", "Offers"), new("boxes", "Boxes", new Stop("box for sale", "LootBoxItemCardWidget")), new("boosters for sale", "Boosters"), new("currency", "Currency")),
        new("equipment", "Equipment",
            new("assistants", "Assistants", new Stop("assistant", "AssistantCardWidget")), new("reactions", "Reactions"), new("cues", "Cues", new Stop("cue", "CueCardWidget"))),
        new("profile", "PlayerProfileSlotWidget", new Stop("settings", "Settings")),
        new("mail", "MailSlotWidget"),
        new("box", "SlotLootBoxesWidget"),
        new("rewards", "Rewards", new("check-in", "Daily check-in"), new("trophy road", "Trophy road")),
        new("events", "Events", new("wheel", "Lucky wheel"), new("bull's-eye", "Bull's-eye"), new("win streak", "Win streak"), new("brawl", "VIP brawl")),
        new("season", "SeasonLobbyButtonWidget", new Stop("missions", "Missions")),
        new("league", "League", new Stop("all leagues", "All leagues")),
        new("episodes", "Episodes", new("all episodes", "All episodes"), new("collections", "Collections"),
            new("next level", "Next level", new("treasure trip", "TreasurePreviewWidget"), new("level's entry", "EpisodeMatchPlayButtonWidget"))),
        new("clubs", "Play", new Stop("match's entry", "Play",
            new Stop("search and table", "Play for",
                new Stop("break", Pull,
                    new Stop("table's menu", Escape, new Stop("forfeit", "Leave the table", new Stop("result", "Give up") { seconds = 4 })))
                { seconds = 3 }))));

    private readonly List<double> _first = [];
    private readonly List<double> _again = [];
    private double _processorTime;

    /// <summary>How long it is watched.</summary>
    public float seconds { get; init; } = .5f;

    public IEnumerable<Stop> all => further.SelectMany(stop => stop.all).Prepend(this);

    public void Note(bool isFirstRound, TimeSpan busyTime, TimeSpan processorTime)
    {
        (isFirstRound ? _first : _again).Add(busyTime.TotalMilliseconds);
        _processorTime += isFirstRound ? 0 : processorTime.TotalMilliseconds;
    }

    public override string ToString() => _first.Count == 0 || _again.Count == 0
        ? $"| {name} | not reached |"
        : $"| {name} | {_first.Max():0} | {_again.Max():0} | {_again.Order().ElementAt(_again.Count * 95 / 100):0.0} | {_processorTime / _again.Count:0.0} |";
}
