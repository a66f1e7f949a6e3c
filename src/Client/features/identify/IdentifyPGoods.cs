namespace com.game.module.Identify;

/// <summary>What can be found out about a piece.</summary>
[Unbuilt]
public static partial class IdentifyPGoods
{
    public static bool IsIdentify(PGoods pGoods) => EquipBonuses.IsIdentified(pGoods);
    public static bool CanAndNotIdentify(PGoods pGoods) => false;
    public static bool CanIdentify(PGoods pGoods) => VoUtils.GetEquiptVo(pGoods) is { color: > 3, appraise.Length: > 2 };
}
