namespace com.game.module.Trump;

/// <summary>Asks for all that is done with treasures. This file has the requests.</summary>
public sealed partial class TrumpControl : BaseControl<TrumpControl>
{
    public TrumpControl()
    {
        TrumpLogic.InitConfig();
        Mode.InitConfig();
    }

    /// <summary>When a treasure was last shown in the chat.</summary>
    public double prevSendTime { get; private set; } = double.NegativeInfinity;

    /// <summary>The track's skills come with its stages: none is raised.</summary>
    internal TrackRequests Requests => new(Send_38_49, Send_38_50, Send_54, Send_51, Send_38_52, Skill: null, Send_55, Send_56);

    private static TrumpMode Mode => TrumpMode.Instance;

    [At(RoleEntered.Treasures)]
    public void SendRequestForTrumpList() => Send(Module_38.write_38_1());

    /// <summary>Makes a treasure from its soul stones.</summary>
    public void Send_38_2(uint petId) => SendAndWait(Module_38.write_38_2(petId));

    /// <summary>Evolves it by a star.</summary>
    public void Send_38_3(uint trumpId, byte autoBuy, byte useReplace) => Send(Module_38.write_38_3(trumpId, autoBuy, useReplace), "Send38_3");

    /// <summary>Trains it.</summary>
    public void Send_38_5(uint trumpId, bool isAuto) => Send(Module_38.write_38_5(trumpId, isAuto));

    /// <summary>Keeps what training has rolled.</summary>
    public void Send_38_6(uint uid) => Send(Module_38.write_38_6(uid), $"Send38_6{uid}");

    /// <summary>Transforms it.</summary>
    public void Send_38_7(uint petId) => SendAndWait(Module_38.write_38_7(petId));

    public void SendHpChange(ulong petID, ulong hp) => Send(Module_38.write_38_18((uint)petID, hp));

    public void PetRelive(uint petId) => Send(Module_38.write_38_19(petId));

    public void SendShowToChat(byte chatType, uint trumpId)
    {
        prevSendTime = Clock.Time;
        Send(Module_38.write_38_21(trumpId, chatType));
    }

    public void SendGetTrumpShow(ulong roleId, uint id)
    {
        if (roleId != MeVo.instance.Id)
            Lifetimes.Map.Ask<TrumpGetShowMsg_38_22>(Module_38.write_38_22(roleId, id), shown => TrumpChatShowView.Instance.OpenView(shown.trumpInfo, roleId));
    }

    public void ActiveAPet(uint petId) => Send(Module_21.write_21_8((ushort)petId));

    [At(FirstEntry.TreasureState)]
    public void Send_38_49() => Send(Module_38.write_38_49());

    public void Send_38_50(bool isauto) => Send(Module_38.write_38_50(isauto));
    public void Send_51() => Send(Module_38.write_38_51());
    public void Send_38_52() => Send(Module_38.write_38_52());
    public void Send_54(byte lvl) => Send(Module_38.write_38_54(lvl), "Send38_54////////");
    public void Send_55(uint id) => Send(Module_38.write_38_55(id));
    public void Send_56(uint id) => Send(Module_38.write_38_56(id));

    // The protocol has no request for these. Panels call them all the same, so that a script can give them one. Until then a button says why nothing happens.

    public void SendUpgradeRebirthSkill(uint id, byte type) => SayUntaught();
    public void SendRebirth(uint id) { }
    public void SendMelting(uint id, uint equipId, uint upgradeId) => SayUntaught();
    public void SendWaarAll(uint id) => SayUntaught();
    public void SendWearPetEquip(uint id, uint itemId) => SayUntaught();
    public void SendRemovePetEquip(uint id, uint goodsId) => SayUntaught();
    public void SendUpQuality(uint uid) { }
    public void SendUpSkill(uint petId) { }
    public void SendLearnSkill(uint id, uint bookId) => SayUntaught();
    public void SendUseTrumpExpItem(byte location, uint id, uint goodsId, ushort count) => SayUntaught();
    public void ResetPetSKillPoint(uint petId) { }

    [At(FirstEntry.TreasurePoints)]
    public void SendRequestTrumpPoint() { }

    /// <summary>Whoever has fed several pets reads it once.</summary>
    internal static void SayUntaught()
    {
        var words = Word("TrumpControl.Untaught");
        MessageManager.Withdraw(words);
        MessageManager.Show(words);
    }

    private static void Send(ProtoStream request, string? logged = null)
    {
        AppNet.gameNet.send(request);
        if (logged != null) Log.Info(logged);
    }
}
