/*
 * Gathers the data of the equipment sections, the deck and the badge counts in one object.
 * sectionMode names one section, but the views of the others have their own fields and can be
 * filled alongside.
 */
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsSets;

namespace Client.Ui.Views.Equipment;

public class EquipmentView
{
    public SectionMode sectionMode;
    public CuesCollectionView cuesCollectionView;
    public BoostersCollectionView boostersCollectionView;
    public AssistantsCollectionView assistantCollectionView;
    public ReactionsDeckView reactionsDeck;
    public ReactionsSetView[] reactionsSets;
    public DeckView deckView;
    public EquipmentBadgesCounterView equipmentBadgesCounterView;
    public CuesCollectionBadgesCounterView cuesCollectionBadgesCounterView;
}
