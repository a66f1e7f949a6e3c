using System.Numerics;

namespace com.game.module.Battle;

/// <summary>How the player fights, whom, and what has been picked up.</summary>
public sealed partial class BattleMode : BaseMode<BattleMode>
{
    public const int
        UpdataAutoSystemStatu = 1,
        UpdateTopRightHpBar = 2,
        UpdateStageInfo = 3,
        UpdateMonsterDeath = 4,
        UpdateGoodsPickup = 5,
        UpdateHalfAutoSystemStatu = 6,
        UpdateShieldBar = 7;

    /// <summary>For how long somebody steers by the keys who only tries them, and how long he does without them who has laid them aside.</summary>
    private const float Trial = 15, GoodWhile = 300;

    /// <summary>The last one that was clicked since a step by the keys; 0 before that.</summary>
    private uint clickedTask;

    private double firstStep, lastStep;

    /// <summary>The player fights by itself.</summary>
    public bool IsAutoSystem { get; set => Change(ref field, value, UpdataAutoSystemStatu); }

    /// <summary>The hero's body goes with a lost link; this stays.</summary>
    internal FightWish Wish { get; set => Change(ref field, value, UpdateHalfAutoSystemStatu); }

    /// <summary>The player may walk, the rest goes by itself.</summary>
    public bool IsHalfAutoSystem { get => Wish == FightWish.On; set => Say(FightWish.On, value); }

    /// <summary>
    /// What the player does by the keys, the hero leaves to him. Who walks by them is led by no task but the one that he has clicked since; who
    /// fights by them finds automatic fighting off, wherever he comes, until he switches it on or clicks a task. The device remembers both.
    /// </summary>
    public bool WalksByHand
    {
        get;
        set
        {
            if (!field) firstStep = Clock.Time;
            lastStep = Clock.Time;
            clickedTask = 0;
            Keep(ref field, value, nameof(WalksByHand));
        }
    }

    public bool FightsByHand { get; set => Keep(ref field, value, nameof(FightsByHand)); }

    public string StageInfo { get; set => Change(ref field, value, UpdateStageInfo); } = "";

    /// <summary>The keys of the drops that are to fly to the player.</summary>
    public Queue<string> GoodsQueue { get; } = [];

    /// <summary>Where the last one lay, as the interface sees it.</summary>
    public Vector3 GoodsPos { get; set; }

    /// <summary>The hero may go on with some task by himself.</summary>
    internal bool IsLed => !WalksByHand || clickedTask != 0;

    /// <summary>The hero may go on with this task by himself.</summary>
    public bool IsLedBy(uint task) => !WalksByHand || clickedTask == task;

    /// <summary>
    /// The player has clicked a task. If it is the second one without a step by the keys, he has laid them aside: at once if he has only tried
    /// them, and after a good while if he is used to them.
    /// </summary>
    public void BeLedBy(uint task)
    {
        var hasOnlyTried = lastStep - firstStep < Trial;
        if (clickedTask != 0 && clickedTask != task && (hasOnlyTried || Clock.Time > lastStep + GoodWhile)) WalksByHand = false;
        clickedTask = task;
    }

    /// <summary>The hero who was steered by the keys the last time still is.</summary>
    [At(RoleEntered.LocalSettings)]
    public void RecallHands()
    {
        FightsByHand |= LocalVarManager.GetBool(nameof(FightsByHand));
        if (!WalksByHand && LocalVarManager.GetBool(nameof(WalksByHand))) WalksByHand = true;
    }

    /// <summary>The player wants it so, or no longer. What he wants instead stays.</summary>
    internal void Say(FightWish wish, bool isSo) => Wish = isSo ? wish : Wish == wish ? FightWish.Open : Wish;

    public void AddDropKey(string key)
    {
        GoodsQueue.Enqueue(key);
        DataUpdate(UpdateGoodsPickup);
    }

    private static void Keep(ref bool field, bool value, string key)
    {
        if (field == value) return;
        field = value;
        LocalVarManager.SetBool(key, value);
    }

    private void Change<T>(ref T field, T value, int code)
    {
        field = value;
        DataUpdate(code);
    }
}
