/*
 * Read side of the hard currency balance; changes go through IController.
 */
namespace Common.Core.Pool8Match.Participant.HardCurrency;

public interface IModel
{
    long amount { get; }
}
