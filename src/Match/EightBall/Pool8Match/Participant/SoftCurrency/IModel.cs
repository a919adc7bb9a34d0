/*
 * Read side of the soft currency balance; changes go through IController.
 */
namespace Common.Core.Pool8Match.Participant.SoftCurrency;

public interface IModel
{
    long amount { get; }
}
