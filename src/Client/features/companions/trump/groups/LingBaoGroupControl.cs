namespace com.game.module.Trump;

/// <summary>Sends treasures out with the player, and hears how everybody's treasures fare.</summary>
public sealed partial class LingBaoGroupControl : BaseControl<LingBaoGroupControl>
{
    public LingBaoGroupControl() => Mode.initConfig();

    /// <summary>The look that was asked for last, from 1; 0 for the treasure's own.</summary>
    public byte gradeLvl { get; set; }

    private static LingBaoGroupMode Mode => LingBaoGroupMode.Instance;

    /// <summary>The server also tells unasked, and that is worth no toast.</summary>
    /// <param name="trumpId">A treasure, or a stage of the track; 0 calls back what is out.</param>
    public void RequestActive(uint trumpId, byte grade)
    {
        gradeLvl = grade;
        Log.Info($"Send38_9:{trumpId}={grade}");
        Lifetimes.Player.Ask<TrumpActiveMsg_38_9>(Module_38.write_38_9(trumpId, grade), static reply =>
        {
            if (reply.trumpList is not []) MessageManager.Show(Word("LingBaoGroupControl_100"));
        });
    }

    public void UpdateBattlePet()
    {
        MeVo.instance.ClearLingBaoList();
        Mode.PetGroup.Clear();
        TrumpLogic.AddPlayerVOTrumpList(MeVo.instance, Mode.activeTrumpList);
        if (MeVo.instance.HasLingBao) Mode.PetGroup.Add([.. MeVo.instance.lingBaoList]);
        BattleView.Existing?.PetView.currGroup = -1; // the bar is laid out anew
        DamageInfoView.ListHero();
        AppMap.Instance.me?.ResetAllPet();
        SkillMode.Instance.DataUpdate(SkillMode.SkillPos);
    }

    private void Fun_38_8(INetData data) => Mode.setGroupData(data.Read<TrumpSetInfoMsg_38_8>());

    private void Fun_38_9(INetData data)
    {
        var reply = data.Read<TrumpActiveMsg_38_9>();
        if (Refused(reply.code)) return;
        Mode.UpdateActiveTrump(reply.trumpList);
        UpdateBattlePet();
    }

    private void Fun_38_18(INetData data)
    {
        var news = data.Read<TrumpPetHpChangeMsg_38_18>();
        foreach (var health in news.petList)
        {
            if (AppMap.Instance.GetPlayer(news.rid)?.GetPetDisplay((uint)health.id) is not { Vo: BaseRoleVo record } pet) continue;
            record.Hp = health.hpFull;
            if (record.CurHp == 0 && health.hp != 0 && news.rid != MeVo.instance.Id) pet.talentSkillController?.Relive();
            record.CurHp = health.hp;
        }
    }
}
