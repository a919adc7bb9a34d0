/*
 * Ties every sound and piece of music to a name, a volume, a mixer group and, for sounds, a bank.
 * The constructor does it all in one pass: it sets up the groups, builds soundsConfig, adds the
 * sounds that are found by name only, and then gathers the filled lists in managerConfig. Add is
 * the one way in for sounds; Takes and Vary call it once for each take, and CreateMusic stands
 * apart from it. The waves themselves are left to functions held by the clips.
 */
using Common.Sounds.Assets;
using Common.Sounds.Synthesis;
using Orvex;
using QuarnMobile.SoundManager;

namespace Common.Sounds;

/// <summary>
/// Every sound of the game, with its volume and its place in the mix. Nothing is worked out before it's first wanted.
/// </summary>
public sealed class SoundAssets
{
    /// <summary>Of a table in a club, under everything else.</summary>
    public const string ClubBackground = "club_background";

    /// <summary>
    /// The lowest volume, given to the manager as minVolume.
    /// </summary>
    private const float Silence = -80;

    /// <summary>
    /// Field initializers run before the constructor body, so mixer, lists and banks all exist when
    /// CreateSounds starts to fill them.
    /// </summary>
    private readonly AudioMixer _mixer = new();
    private readonly AudioGroup _soundGroup;
    private readonly AudioGroup _musicGroup;
    /// <summary>
    /// Each unit made by Add, whatever its bank, with the single takes of varied sounds among them.
    /// Music is kept out.
    /// </summary>
    private readonly List<SMAudioUnit> _soundUnits = [];
    /// <summary>
    /// Holds the presets made by Vary. Their takes are in _soundUnits as well, since a preset only
    /// groups units.
    /// </summary>
    private readonly List<SMSoundVariationsPreset> _presets = [];

    /// <summary>
    /// A bank is a named set of units, and each call of Add puts its unit into just one. The names
    /// go into SoundsConfig from these objects, so the two can't drift apart.
    /// </summary>
    private readonly SMSoundBanks.Bank _common = new("common", []);
    private readonly SMSoundBanks.Bank _core = new("core", []);
    private readonly SMSoundBanks.Bank _meta = new("meta", []);
    private readonly SMSoundBanks.Bank _pve = new("pve", []);

    /// <summary>
    /// The order matters: groups first, then units, then the config that takes them all in. A sound
    /// added after managerConfig is built isn't sure to reach the manager.
    /// </summary>
    public SoundAssets()
    {
        // Has to come before CreateSounds, as Add copies _soundGroup into each unit. Were it set
        // later, the units would hold null.
        _soundGroup = _mixer.AddGroup("Sound", parameter: "SoundVolume");
        // The snapshots in CreateSounds use the key "Music" as well, so a new name here has to be
        // carried over to them.
        _musicGroup = _mixer.AddGroup("Music", parameter: "MusicVolume");
        // Fills the banks and lists as a side effect and sets the music names that managerConfig
        // reads below.
        soundsConfig = CreateSounds();
        // The club and the wheel sounds have no entry in soundsConfig; code that plays them goes
        // by their constant names. They still need a bank and a unit, so they are added here.
        Add(_core, ClubBackground, 0.3f, MatchSounds.Club);
        foreach (var (name, volume, make) in WheelSounds.all)
            Add(_meta, name, volume, make);
        // By now all four banks, the units and the presets are filled. The music units are made in
        // place, under the names in soundsConfig, so that the name the game asks for and the name
        // of the unit are the same string.
        managerConfig = new SMConfig
        {
            soundBanks = new SMSoundBanks { banks = [_common, _core, _meta, _pve] },
            soundUnits = _soundUnits,
            soundVariationsPresets = _presets,
            musicUnits =
            [
                CreateMusic(soundsConfig.lobbyMusicName, 0.5f, Music.Lobby),
                CreateMusic(soundsConfig.matchMusicName, 0.45f, Music.Match),
                CreateMusic(soundsConfig.matchResultWinMusicdName, 0.5f, Music.Win),
                CreateMusic(soundsConfig.matchResultLoseMusicdName, 0.45f, Music.Lose),
            ],
            audioMixer = _mixer,
            minVolume = Silence,
            startInstantiatedSources = 16,
            maxSources = 32,
            maxSameSoundSources = 8,
            periodInSeconds = 0.05f,
            maxSameSoundSourcesForPeriod = 3,
        };
    }

    public SoundsConfig soundsConfig { get; }
    public SMConfig managerConfig { get; }

    /// <summary>All that can be played as a sound.</summary>
    public IEnumerable<string> names => [.. _soundUnits.Select(static unit => unit.name), .. _presets.Select(static preset => preset.name)];

    /// <summary>
    /// More than a plain object initializer: each Add, Takes and Vary also registers what it
    /// returns, in the order written. It must run only once for an instance, or all units would be
    /// listed twice. It can't read soundsConfig, which is still null until this returns. Hits and
    /// pocket drops get presets with several takes, other sounds a single unit, and the bull's-eye
    /// a list in which the index is the circle.
    /// </summary>
    private SoundsConfig CreateSounds() => new()
    {
        // a soft touch can still be heard
        hitCueVolumeCurve = new()
        {
            curve = Curve.Linear(0, 0, 1, 1),
            maxTime = 10,
            minValue = 0.1f,
            maxValue = 1,
        },
        // a hard hit is louder and a little brighter
        hitBallVolumeCurve = new()
        {
            curve = new Curve((0, 0), (0.3f, 0.5f), (1, 1)),
            maxTime = 6,
            minValue = 0.02f,
            maxValue = 1,
        },
        hitBallPitchCurve = new()
        {
            curve = Curve.Linear(0, 0, 1, 1),
            maxTime = 8,
            minValue = 0.9f,
            maxValue = 1.06f,
        },
        hitWallVolumeCurve = new()
        {
            curve = new Curve((0, 0), (0.4f, 0.6f), (1, 1)),
            maxTime = 6,
            maxValue = 1,
        },

        hitCueSound = Vary(_core, "hit_cue", 0.7f, 4, TableSounds.HitCue),
        hitBallSound = Vary(_core, "hit_ball", 0.65f, 6, TableSounds.HitBall),
        hitWallSound = Vary(_core, "hit_wall", 0.6f, 4, TableSounds.HitWall),
        pocketBallRollingSound = Vary(_core, "pocket_ball_rolling", 0.8f, 3, TableSounds.DropIntoPocket),

        ballGutterRollingSound = Add(_core, "ball_gutter_rolling", 0.25f, TableSounds.RollInGutter),
        playerTurnSound = Add(_core, "player_turn", 0.6f, MatchSounds.PlayerTurn),
        opponentTurnSound = Add(_core, "opponent_turn", 0.45f, MatchSounds.OpponentTurn),
        ballTypeDefinedSound = Add(_core, "ball_type_defined", 0.55f, MatchSounds.BallTypeDefined),
        foulSound = Add(_core, "foul", 0.65f, MatchSounds.Foul),
        countdownSound = Add(_core, "countdown", 0.5f, MatchSounds.Countdown),
        inARowSound = Add(_core, "in_a_row", 0.6f, MatchSounds.InARow),
        denialWinnerSound = Add(_core, "denial_winner", 0.7f, MatchSounds.DenialWinner),
        fireworksStartSound = Add(_core, "fireworks_start", 0.6f, MatchSounds.FireworksStart),
        fireworksLoopSound = Add(_core, "fireworks_loop", 0.5f, MatchSounds.FireworksLoop),
        shakeBallsSound = Add(_core, "shake_balls", 0.7f, TableSounds.ShakeBalls),
        matchWrongTap = Add(_core, "match_wrong_tap", 0.5f, MatchSounds.WrongTap),
        tokensIntoButton = Add(_common, "tokens_into_button", 0.5f, MatchSounds.TokensIntoButton),

        woodLockerAppear = Add(_pve, "wood_locker_appear", 0.7f, EpisodeSounds.LockerAppear),
        woodLockerDisappear = Add(_pve, "wood_locker_disappear", 0.6f, EpisodeSounds.LockerDisappear),
        woodLockerDestroy = Add(_pve, "wood_locker_destroy", 0.8f, EpisodeSounds.LockerDestroy),
        reverseStep = Add(_pve, "reverse_step", 0.6f, EpisodeSounds.ReverseStep),
        pocketDebuff = Add(_pve, "pocket_debuff", 0.6f, EpisodeSounds.PocketDebuff),
        pocketBuff = Add(_pve, "pocket_buff", 0.6f, EpisodeSounds.PocketBuff),
        blastHit = Add(_pve, "blast_hit", 0.9f, EpisodeSounds.BlastHit),
        pveHandBooster = Add(_pve, "pve_hand_booster", 0.6f, EpisodeSounds.HandBooster),
        pveLose = Add(_pve, "pve_lose", 0.65f, EpisodeSounds.Lose),

        modalMenuShowSound = Add(_common, "modal_menu_show", 0.4f, MenuSounds.Show),
        modalMenuHideSound = Add(_common, "modal_menu_hide", 0.35f, MenuSounds.Hide),
        buttonTapSound = Add(_common, "button_tap", 0.45f, MenuSounds.Tap),
        buttonCurrencyPurchaseSound = Add(_common, "button_currency_purchase", 0.6f, MenuSounds.Purchase),
        ageSlider = Add(_common, "age_slider", 0.3f, MenuSounds.SliderStep),

        startSearchOpponentMenuSound = Add(_meta, "start_search_opponent_menu", 0.6f, SearchSounds.Start),
        searchOpponentSound = Add(_meta, "search_opponent", 0.4f, SearchSounds.Searching),
        opponentFoundSound = Add(_meta, "opponent_found", 0.65f, SearchSounds.Found),
        vsAppearSound = Add(_meta, "vs_appear", 0.75f, SearchSounds.VersusAppear),
        matchSearchRewardPanelAppearSound = Add(_meta, "match_search_reward_panel_appear", 0.5f, SearchSounds.RewardPanelAppear),
        matchResultWinnerAppearSound = Add(_meta, "match_result_winner_appear", 0.7f, SearchSounds.WinnerAppear),
        matchResultPanelsAppearSound = Add(_meta, "match_result_panels_appear", 0.45f, SearchSounds.PanelsAppear),
        assistantBonusAppearSound = Add(_meta, "assistant_bonus_appear", 0.5f, SearchSounds.AssistantBonus),
        clubsPointsChangeSound = Add(_meta, "clubs_points_change", 0.35f, SearchSounds.RatingCounter),
        softCurrencyCounterChangeSound = Add(_common, "soft_currency_counter_change", 0.3f, SearchSounds.SoftCurrencyCounter),
        hardCurrencyCounterChangeSound = Add(_common, "hard_currency_counter_change", 0.3f, SearchSounds.HardCurrencyCounter),

        consumedCueCommonCardAppearSound = Add(_meta, "consumed_cue_common_card_appear", 0.55f, RewardSounds.CommonCard),
        consumedCueRareCardAppearSound = Add(_meta, "consumed_cue_rare_card_appear", 0.6f, RewardSounds.RareCard),
        consumedCueEpicCardAppearSound = Add(_meta, "consumed_cue_epic_card_appear", 0.7f, RewardSounds.EpicCard),
        consumedSoftCurrencyCardAppearSound = Add(_meta, "consumed_soft_currency_card_appear", 0.5f, RewardSounds.SoftCurrencyCard),
        consumedHardCurrencyCardAppearSound = Add(_meta, "consumed_hard_currency_card_appear", 0.5f, RewardSounds.HardCurrencyCard),
        consumedResultCardAppearSound = Add(_meta, "consumed_result_card_appear", 0.45f, RewardSounds.ResultCards),
        consumedItemCounterSound = Add(_meta, "consumed_item_counter", 0.4f, RewardSounds.ItemCounter),
        goodOpenCounterAppearSound = Add(_meta, "good_open_counter_appear", 0.45f, RewardSounds.CounterAppear),
        goodOpenNewSound = Add(_meta, "good_open_new", 0.5f, RewardSounds.New),
        lootboxAppearSound = Add(_meta, "lootbox_appear", 0.65f, RewardSounds.BoxAppear),
        lootBoxOpeningSound = Add(_meta, "loot_box_opening", 0.7f, RewardSounds.BoxOpening),

        cueUpgradeParameterSound = Add(_meta, "cue_upgrade_parameter", 0.5f, RewardSounds.CueParameter),
        unlockClubSound = Add(_meta, "unlock_club", 0.7f, RewardSounds.UnlockClub),
        unlockUpgradeCueSound = Add(_meta, "unlock_upgrade_cue", 0.65f, RewardSounds.UnlockCue),
        unlockSeasonPassSound = Add(_meta, "unlock_season_pass", 0.7f, RewardSounds.UnlockPass),
        cuesCollectionRankStageUnlockSound = Add(_meta, "cues_collection_rank_stage_unlock", 0.6f, RewardSounds.CollectionRank),
        assistantEnergyRechargeSound = Add(_meta, "assistant_energy_recharge", 0.5f, RewardSounds.EnergyRecharge),

        pitfallEventStart = Add(_meta, "pitfall_event_start", 0.6f, EventSounds.PitfallStart),
        pitfallEventJump = Add(_meta, "pitfall_event_jump", 0.5f, EventSounds.PitfallJump),
        pitfallEventComplete = Add(_meta, "pitfall_event_complete", 0.65f, EventSounds.PitfallComplete),
        treasureIslandsEventStart = Add(_meta, "treasure_islands_event_start", 0.6f, EventSounds.TreasureStart),
        treasureIslandsEventReward = Add(_meta, "treasure_islands_event_reward", 0.65f, EventSounds.TreasureReward),

        bullsEyeCircleSounds = Takes(_core, "bulls_eye_circle", 0.6f, 5, MatchSounds.BullsEyeCircle),

        commonSoundBankName = _common.name,
        coreSoundBankName = _core.name,
        metaSoundBankName = _meta.name,
        pveSoundBankName = _pve.name,

        lobbyMusicName = "lobby_music",
        matchMusicName = "match_music",
        matchResultWinMusicdName = "match_result_win_music",
        matchResultLoseMusicdName = "match_result_lose_music",
        matchBackgroundSoundVolume = 0.5f,

        defaultSnapshot = new AudioSnapshot("Default", new Dictionary<string, float> { ["Music"] = 0 }),
        rewardsSnapshot = new AudioSnapshot("Rewards", new Dictionary<string, float> { ["Music"] = -8 }),
        snapshotsTransitionDuration = 0.5f,
    };

    /// <summary>
    /// Makes a unit, puts it into the bank and into the list of all units, and returns it for
    /// SoundsConfig. Names aren't compared with earlier ones: a second call with the same name adds
    /// a second unit, so the caller has to keep them apart.
    /// </summary>
    private SMAudioUnit Add(SMSoundBanks.Bank bank, string name, float volume, Func<Wave> make)
    {
        // Unit and clip share the name. The clip gets a function and not samples, so make isn't
        // called here; Master is applied to its wave when that function runs. This is why the
        // methods that build sounds return a wave without Master. Volume stays a setting of the
        // unit and isn't worked into the samples.
        var unit = new SMAudioUnit(name)
        {
            clip = new AudioClip(name, () => make().Master()),
            mixerGroup = _soundGroup,
            volume = volume,
            pitch = 1,
        };
        // The same unit goes into both, so bank and list can't disagree about its settings.
        bank.units.Add(unit);
        _soundUnits.Add(unit);
        return unit;
    }

    /// <summary>
    /// Takes count from 0 for make but from 1 in the names: "hit_cue" with a count of 4 gives
    /// hit_cue_1 to hit_cue_4, made from takes 0 to 3. The list is built at once, which matters
    /// because Add registers units; a lazy sequence would do so late, or again each time it was
    /// read. Each function keeps its own take. A count of 0 gives an empty list.
    /// </summary>
    private List<SMAudioUnit> Takes(SMSoundBanks.Bank bank, string name, float volume, int count, Func<int, Wave> make) =>
        [.. Enumerable.Range(0, count).Select(take => Add(bank, $"{name}_{take + 1}", volume, () => make(take)))];

    /// <summary>
    /// Groups several takes of one sound under the bare name, so "hit_ball" is the preset and
    /// hit_ball_1 to hit_ball_6 are its units. All share one volume. The units go into the bank
    /// through Takes, while the preset itself goes only into _presets.
    /// </summary>
    private SMSoundVariationsPreset Vary(SMSoundBanks.Bank bank, string name, float volume, int count, Func<int, Wave> make)
    {
        var preset = new SMSoundVariationsPreset(name, Takes(bank, name, volume, count, make));
        _presets.Add(preset);
        return preset;
    }

    /// <summary>
    /// Music takes another path than sounds. The unit goes into no bank and not into _soundUnits,
    /// so names doesn't list it, and it plays through the music group, apart from the volume of
    /// sounds. Its function already gives finished samples, as the pieces in Music end with Master,
    /// so it is passed on as it is, with two channels.
    /// </summary>
    private SMAudioUnit CreateMusic(string name, float volume, Func<float[]> make) => new(name)
    {
        clip = new AudioClip(name, make, channels: 2),
        mixerGroup = _musicGroup,
        volume = volume,
        pitch = 1,
    };
}
