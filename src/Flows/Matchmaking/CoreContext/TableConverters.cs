using System.Numerics;
using Common.Core.Components.DataTypes;
using Common.Core.Configuration.Table;
using Common.Core.Pool8.Api;
using Common.Matchmaking.Helpers;
using Wire = Common.Matchmaking.Protocols;

namespace Client.Scenarios.Matchmaking.CoreContext;

public static class TableConverters
{
    /// <summary>Fills in all of a match's context that the server's snapshot gives as it is: the table, the turn and the purse.</summary>
    public static T WithTable<T>(this T context, Wire.ClientInitializer.ServerContext server) where T : BaseMatchContext
    {
        context.isReconnecting = server.gameState.isReconnecting;
        context.ballIds = server.ballIds;
        context.ballRadius = server.ballRadius;
        context.tableConfig = new()
        {
            physicsTableConfig = server.tableConfig.billiardTableConfig.ToPhysics(),
            dragAreaFullTablePolygon = Convert(server.tableConfig.dragAreaFullTablePolygon)!,
            dragAreaKitchenPolygon = Convert(server.tableConfig.dragAreaKitchenPolygon)!,
        };
        context.physicsConfig = server.physicsConfig.ToPhysics();
        context.rulesConfig = new() { ball8Fall = server.rulesConfig.ball8Fall };
        context.localPlayerInMatchIndex = server.inMatchIndex;
        context.initialMatchState = MatchStateFactory.Get(server.gameState.newMatchState);
        context.initialTurnStartTime = server.gameState.initialTurnTimeStart;
        context.softCurrencyAmount = server.softCurrency.amount;
        context.hardCurrencyAmount = server.hardCurrency.amount;
        context.currencyExchangeContext = new() { softPrices = server.currencyExchange.softPrices };
        context.cueCharge = Convert(server.cueCharge.chargeInfo);
        context.playAssistContext = new() { enabled = server.isPlayAssistEnabled };
        return context;
    }

    private static CueChargeContext? Convert(Wire.CueCharge.ChargeInfo? charge) => charge == null ? null : new()
    {
        currentValue = charge.currentValue,
        maxValue = charge.maxValue,
        softCurrencyPriceAmount = charge.softCurrencyPriceAmount,
        autoChargeEnabled = charge.autoChargeEnabled,
    };

    private static DragArea? Convert(Wire.Configs.DragAreaConfig? area) => area == null ? null : new()
    {
        refPoint = (Vector2)area.refPoint.ToQVector2(),
        primaryPolygon = Convert(area.primaryPolygon),
        obstaclePolygons = [.. (area.obstaclePolygons ?? []).Select(Convert)],
    };

    private static PolygonConfig Convert(Wire.Configs.PolygonConfig polygon)
        => new() { points = [.. polygon.points.Select(point => (Vector2)point.ToQVector2())] };
}
