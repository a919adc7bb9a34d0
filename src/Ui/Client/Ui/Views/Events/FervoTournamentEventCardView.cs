/*
 * Carries no data, so its type alone identifies the card.
 */
namespace Client.Ui.Views.Events;

public class FervoTournamentEventCardView : BaseEventCardView;
