/*
 * Ties the shared balance logic of CurrencyComponent to soft currency, whose name then appears in
 * its exception messages.
 */
namespace Common.Core.Pool8Match.Participant.SoftCurrency;

public sealed class ParticipantComponent(Context.Participant.SoftCurrency currency)
    : CurrencyComponent("SoftCurrency", currency), IModel, IController, IEvents;
