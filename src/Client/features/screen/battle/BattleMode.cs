using System.Numerics;

namespace com.game.module.Battle;

/// <summary>How the player fights, whom, and what has been picked up.</summary>
public sealed partial class BattleMode : BaseMode<BattleMode>
{
    public const int UpdataAutoSystemStatu = 1, UpdateTopRightHpBar = 2, UpdateStageInfo = 3, UpdateMonsterDeath = 4, UpdateGoodsPickup = 5,
        UpdateHalfAutoSystemStatu = 6, UpdateShieldBar = 7;

    /// <summary>The player fights by itself.</summary>
    public bool IsAutoSystem { get; set => Change(ref field, value, UpdataAutoSystemStatu); }

    /// <summary>The player may walk, the rest goes by itself.</summary>
    public bool IsHalfAutoSystem { get; set => Change(ref field, value, UpdateHalfAutoSystemStatu); }

    /// <summary>
    /// What the player does by the keys, the hero leaves to him. Who walks by them is not led on by his tasks until he clicks one; who fights by
    /// them finds automatic fighting off, wherever he comes, until he switches it on or clicks a task.
    /// </summary>
    public bool WalksByHand { get; set; }
    public bool FightsByHand { get; set; }

    public string StageInfo { get; set => Change(ref field, value, UpdateStageInfo); } = "";

    /// <summary>The keys of the drops that are to fly to the player.</summary>
    public Queue<string> GoodsQueue { get; } = [];

    /// <summary>Where the last one lay, as the interface sees it.</summary>
    public Vector3 GoodsPos { get; set; }

    public void AddDropKey(string key)
    {
        GoodsQueue.Enqueue(key);
        DataUpdate(UpdateGoodsPickup);
    }

    private void Change<T>(ref T field, T value, int code)
    {
        field = value;
        DataUpdate(code);
    }
}
