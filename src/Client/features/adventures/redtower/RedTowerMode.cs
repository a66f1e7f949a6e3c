namespace com.game.module.RedTower;

public enum TowerState : byte { open, going, over }

/// <summary>The red tower opens its gate at set hours, to those with a ticket.</summary>
public sealed partial class RedTowerMode : BaseMode<RedTowerMode>
{
    /// <summary>Their parameters: [state, seconds]; the players inside; [monster, felled, needed]; the score.</summary>
    public const int UPDATE_INFO = 1, UPDATE_MAPPlayerCount = 2, UPDATE_TASK = 3, UPDATE_score = 4;
    public const uint towerMapId = 98001, Free = 1, Doubled = 2;

    public TowerState TowerState { get; set; } = TowerState.over;
    public uint time { get; set; }
    public uint score { get; set; }

    public void request88_1() => Send(Module_88.write_88_1());

    public void request88_2() => Send(Module_88.write_88_2());

    public void request88_3() => Send(Module_88.write_88_3());

    public void request88_4() => Send(Module_88.write_88_4());

    public void requesGetReward(uint num) => SendOnce(Module_88.write_88_6((byte)num));

    public ulong GetDoubleRewardPirce(uint exp, uint gold) =>
        exp == 0 || gold == 0 ? 0 : Diamonds(exp, PriceConst.REDTOWER_EXP) + Diamonds(gold, PriceConst.REDTOWER_GOLD);

    private static ulong Diamonds(uint amount, uint row) => (ulong)MathF.Round((float)amount / Math.Max(1, DungeonTree.Price(row)), MidpointRounding.ToEven);
}

internal sealed class RedTowerButton() : FeatureButton(BarButton.btn_act_189)
{
    protected override bool IsWanted => RedTowerMode.Instance.TowerState == TowerState.open;
}
