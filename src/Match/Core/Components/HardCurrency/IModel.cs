/*
 * Gives read access to the current hard currency amount.
 */
namespace Common.Core.Components.HardCurrency;

public interface IModel
{
    long amount { get; }
}
