/*
 * Ties the shared balance logic of CurrencyComponent to hard currency, whose name then appears in
 * its exception messages.
 */
namespace Common.Core.Pool8Match.Participant.HardCurrency;

public sealed class ParticipantComponent(Context.Participant.HardCurrency currency)
    : CurrencyComponent("HardCurrency", currency), IModel, IController, IEvents;
