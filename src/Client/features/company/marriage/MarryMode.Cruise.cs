namespace com.game.module.marry;

// The parade: the couple leaves the scene as players and rides through it on the float.
public sealed partial class MarryMode
{
    public const byte CruiseWaits = 0, CruiseOver = 2;

    private List<PMapRole>? m_MarryCruiseRoles;

    public MarryDisplay? m_MarryCruiseMode { get; private set; }

    /// <summary>Throws that are left.</summary>
    public byte CruseCandyNum { get; private set; }

    public bool IsMarryCruiseRole(ulong id) => m_MarryCruiseRoles?.Exists(role => role.id == id) == true;

    public void UpdateCruiseState(MarryCruiseStateMsg_61_40 msg)
    {
        if (msg.state == CruiseOver) LeaveParade();
        else MarryCruiseView.Instance.OpenView(msg.state, msg.remainTime);
        DataUpdate(UPDATE_MARRY_CRUISE_STATE);
    }

    public void UpdateCruiseRecv() => MarryCruiseView.Instance.UpdateCruiseRecv();

    public void UpdateCruiseCandyNum(byte n) => CruseCandyNum = n;

    /// <summary>It takes two; anything less ends the parade.</summary>
    public void MarryCruiseStart(MarryCruiseInfoMsg_61_48 msg)
    {
        MarryCruiseEnd();
        if (msg.roles is [var first, var second, ..])
        {
            foreach (var role in msg.roles)
                if (role.id == Me.Id) MarryCruiseAiController.TakeHeroAboard(); else PlayerMgr.Instance.removePlayer(role.id, false, true);
            m_MarryCruiseRoles = msg.roles;
            m_MarryCruiseMode = new();
            m_MarryCruiseMode.CreateMarry(first, second, msg.pos, null);
        }
        DataUpdate(UPDATE_MARRY_CRUISE_INFO);
    }

    /// <summary>The float has stopped, or the map is left behind.</summary>
    [At(ClearingScene.MarriageCruise)]
    private void LeaveParade()
    {
        MarryCruiseView.Existing?.CloseView();
        MarryCruiseEnd();
    }

    public void MarryCruiseEnd()
    {
        if (IsMarryCruiseRole(Me.Id)) MarryCruiseAiController.LetHeroOff();
        m_MarryCruiseMode?.Dispose();
        m_MarryCruiseRoles = null;
        m_MarryCruiseMode = null;
        Me.IsMarryCruise = false;
    }
}
