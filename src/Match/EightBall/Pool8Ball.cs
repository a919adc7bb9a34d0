/*
 * Ties a ball on the table to its eight-ball type; two instances are equal when both parts are.
 */
using Common.Core.BilliardBall;
using Common.DataTypes;

namespace Client.Core;

public sealed record Pool8Ball(BallType type, BilliardBall billiardBall);
