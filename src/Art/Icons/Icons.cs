/*
 * Keeps one table from names to pictures, built by Collect when the class is initialised, and
 * answers each call from it. Both forms of Draw and Sprite go through Find, which puts the Unknown
 * picture in place of a missing name, while AddTo walks the whole table. Collect fills it from
 * literals, from paint actions wrapped as Thing and from the lists of other classes, then adds
 * aliases. After that the table is only read, and recoloured signs gather in a concurrent
 * dictionary of their own.
 */
using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Art.Icons;

/// <summary>All icons by name. A size of its own is painted once and kept.</summary>
public static class Icons
{
    /// <summary>
    /// Must be a name that Collect adds, or Find throws for each name it does not know.
    /// </summary>
    private const string Unknown = "help";

    /// <summary>
    /// Collect runs as a static initialiser, so an exception in it, such as for a name added twice,
    /// surfaces as a TypeInitializationException where the class is first used.
    /// </summary>
    private static readonly Dictionary<string, Picture> _pictures = Collect();
    /// <summary>
    /// Holds one copy per sign and ink, so that repeated draws in a colour reuse the same picture.
    /// </summary>
    private static readonly ConcurrentDictionary<(Sign sign, SKColor ink), Sign> _inked = [];

    [SuppressMessage("Style", "IDE1006")]
    public static IReadOnlyCollection<string> Names => _pictures.Keys;

    /// <summary>An unknown name shows a question mark, so that one bad name from outside spoils no menu.</summary>
    public static void Draw(SKCanvas canvas, string name, SKRect rect, SKPaint? paint = null) =>
        Find(name).Draw(canvas, rect, paint);

    /// <summary>Draws a plain sign in another colour; things keep their own.</summary>
    public static void Draw(SKCanvas canvas, string name, SKRect rect, SKColor ink)
    {
        var picture = Find(name);
        // A sign already in this ink is drawn as it is and takes no entry. When two threads miss
        // the same key at once both may make a copy, but GetOrAdd gives both the one that was
        // stored.
        if (picture is Sign sign && sign.color != ink)
            picture = _inked.GetOrAdd((sign, ink), key => key.sign with { color = key.ink });
        picture.Draw(canvas, rect);
    }

    /// <summary>For images.</summary>
    public static Sprite Sprite(string name) => Find(name).ToSprite();

    /// <summary>Lets texts name all icons in their tags.</summary>
    public static void AddTo(TextAssets assets)
    {
        foreach (var (name, picture) in _pictures)
            assets.icons[name] = new(picture.ToSprite());
    }

    internal static Picture Find(string name) => _pictures.GetValueOrDefault(name) ?? _pictures[Unknown];

    private static Dictionary<string, Picture> Collect()
    {
        // Entries in this initialiser are set by index, so a repeated key would silently replace
        // the earlier one; the Add calls below throw an ArgumentException instead.
        var pictures = new Dictionary<string, Picture>
        {
            ["box"] = new ChalkBox(Palette.azure),
            ["box coral"] = new ChalkBox(Palette.coral),
            ["box honey"] = new ChalkBox(Palette.brass),
            ["box violet"] = new ChalkBox(Palette.violet),
            ["box fern"] = new ChalkBox(Palette.fern),
            ["cue"] = new CueIcon(Palette.cherry),
            ["cue oak"] = new CueIcon(new(0xFF86603F)),
            ["cue azure"] = new CueIcon(Palette.azure),
            ["cue plum"] = new CueIcon(new(0xFFC22E8C)),
            ["cue honey"] = new CueIcon(Palette.brass),
            ["cue fern"] = new CueIcon(Palette.fern),
            ["chest"] = new Chest(Chest.oak),
            ["chest oak"] = new Chest(Chest.oak),
            ["chest azure"] = new Chest(Chest.azure),
            ["chest fern"] = new Chest(Chest.fern),
            ["chest plum"] = new Chest(Chest.plum),
            ["chest gold"] = new Chest(Chest.gold),
            ["chest ruby"] = new Chest(Chest.ruby),
            ["shield"] = new Shield(Palette.brass, Palette.azure),
            ["shield bronze"] = Shield.bronze,
            ["shield silver"] = Shield.silver,
            ["shield gold"] = Shield.gold,
            ["shield platinum"] = Shield.platinum,
            ["shield diamond"] = Shield.diamond,
            ["shield master"] = Shield.master,
        };
        Add("coin", Treasure.Coin);
        Add("gem", Treasure.Gem);
        Add("ticket", Treasure.Ticket);
        Add("energy", Treasure.Energy);
        Add("star", Treasure.Star);
        Add("heart", Treasure.Heart);
        Add("trophy", Treasure.Trophy);
        Add("crown", Treasure.Crown);
        Add("lock", Things.Lock);
        Add("lock bow", Things.LockBow);
        Add("lock body", Things.LockBody);
        Add("season card", Things.SeasonCard);
        Add("compass", Things.Compass);
        Add("clock", Things.Clock);
        Add("gift", Things.Gift);
        Add("gift azure", canvas => Things.Gift(canvas, Palette.azure));
        Add("gift coral", canvas => Things.Gift(canvas, Palette.coral));
        Add("gift plum", canvas => Things.Gift(canvas, Chest.plum));
        Add("gift gold", canvas => Things.Gift(canvas, Chest.gold));
        Add("shop", Things.Shop);
        Add("calendar", Things.Calendar);
        Add("map", Things.Map);
        Add("mail", Things.Mail);
        Add("gear", Things.Gear);
        Add("speech", Things.Speech);
        Add("bag", Things.Bag);
        Add("wheel", Things.Wheel);
        Add("video", Things.Video);
        Add("chest empty", Things.EmptyChest);
        Add("friends", Things.Friends);
        Add("boat", Episodes.EventPictures.Boat);
        Add("stones", Episodes.EventPictures.Stones);
        Add("equipment", Things.Equipment);
        // Needs coin and gem in the table already. It adds coins 1 to coins 6 and gems 1 to gems
        // 6; the cast is there because Hoard calls PaintHeap, which belongs to Icon and not to
        // Picture.
        for (var size = 1; size <= Hoard.Largest; size++)
        {
            pictures.Add($"coins {size}", new Hoard((Icon)pictures["coin"], size));
            pictures.Add($"gems {size}", new Hoard((Icon)pictures["gem"], size));
        }
        foreach (var (name, paint) in Notices.all)
            Add(name, paint);
        // All these lists share one set of names, so a name may stand in only one of them.
        foreach (var (name, paint) in Prizes.all.Concat(LevelIcons.all).Concat(Gear.all).Concat(EventIcons.all).Concat(OptionIcons.all))
            Add(name, paint);
        foreach (var (key, chest) in LootBoxes.all)
            pictures.Add($"lootbox {key}", chest);
        foreach (var face in Faces.all)
            pictures.Add(face.name, face);
        foreach (var (name, sign) in Signs.all)
            pictures.Add(name, sign);

        // names that texts use in their tags
        pictures.Add("Soft", pictures["coin"]);
        pictures.Add("Hard", pictures["gem"]);
        pictures.Add("Rating", pictures["trophy"]);
        // An alias refers to the same picture object as its source, so the source must have been
        // added before; lock sign has to come from one of the lists above, or the lookup throws.
        pictures.Add("Locked", pictures["lock sign"]);
        pictures.Add("LockedBig", pictures["lock"]);
        return pictures;

        void Add(string name, Action<SKCanvas> paint) => pictures.Add(name, new Thing(name, paint));
    }
}
