namespace com.game.module.Elf;

// What the server says of team and store.
public sealed partial class ElfMode
{
    public void UpdateElfGroup(ElfTeamInfoMsg_110_1 message)
    {
        m_elfList = message.elfList;
        DataUpdate(UPDATE_ELF_ELFLIST);
        MeVo.instance.m_ElfNSkillList.Clear();
        MeVo.instance.m_ElfNSkillList.AddRange(GetElfSkill().Select(static skill => skill.unikey));
        RestartPassives();
        ShowTrail();
    }

    public void UpdateElfStoreList(ElfStoreInfoMsg_110_2 message)
    {
        m_ElfStoreList = message.list;
        DataUpdate(UPDATE_ELF_STORE);
    }

    public void UpdateElfStoreList(ElfDeleteMsg_110_6 message)
    {
        m_ElfStoreList.RemoveAll(elf => message.ids.Contains(elf.id));
        DataUpdate(UPDATE_ELF_STORE);
    }

    public void UpdateElfStoreList(ElfUpdateMsg_110_9 message)
    {
        if (message.elfList.Exists(IsMember)) ElfControl.Instance.Send_110_1();
        foreach (var changed in message.elfList)
        {
            m_ElfStoreList.RemoveAll(elf => elf.id == changed.id);
            m_ElfStoreList.Add(changed);
        }
        m_Earn?.list.AddRange(message.elfList.Select(static elf => elf.elfId).Except(m_Earn.list));
        DataUpdate(UPDATE_ELF_STORE_PART);
    }

    public void UpdateElfLvl(ElfLvlUpMsg_110_3 message)
    {
        if (GetElfByID(message.id) is { } elf)
        {
            elf.lvl = message.lvl;
            elf.exp = message.exp;
        }
        DataUpdate(UPDATE_ELF_LVL);
    }

    public void UpdateElfAdvance(ElfAdvanceMsg_110_4 message)
    {
        GetElfByID(message.id)?.soulNum = message.soulNum;
        DataUpdate(UPDATE_ELF_ADVANCE);
    }

    public void UpdateElfStar(ElfUpgradeStarMsg_110_5 message)
    {
        GetElfByID(message.id)?.star = message.star;
        MessageManager.Show(Word("ElfMode_100"));
        DataUpdate(UPDATE_ELF_STAR);
        ShowTrail();
    }

    public void UpdateElfActive(ElfActiveMsg_110_7 message)
    {
        GetElfByID(message.id)?.pos = message.state != 0 ? message.pos : 0u;
        UpdateElfActive();
    }

    public void UpdateElfActive()
    {
        DataUpdate(UPDATE_ELF_ACTICE);
        ElfControl.Instance.Send_110_1();
    }

    public void UpdateElfGenerate() => DataUpdate(UPDATE_ELF_GENERATE);

    public void UpdateElfDestory() => DataUpdate(UPDATE_ELF_DESTROY);

    public void UpdateElfSOUL() => DataUpdate(UPDATE_ELF_EARN_SOUL);

    public void UpdateEarnList(ElfEarnListMsg_110_14 message)
    {
        m_Earn = message;
        LearnFigure(message.elfId);
        DataUpdate(UPDATE_ELF_EARN_LIST);
    }

    public void UpdateElfCOMBINE(ElfCombineMsg_110_17 message)
    {
        DataUpdate(UPDATE_ELF_EARN_COMBINE);
        MessageManager.Show(Word(message.isSuccess == 1 ? "ElfMode_400" : "ElfMode_500"));
    }
}
