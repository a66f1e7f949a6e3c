namespace com.game.module.Story;

/// <summary>Gives a name to somebody who is in the scene already, and who stays there afterwards.</summary>
public abstract partial class FindAction(string kind, string attribute) : CreateAction
{
    public override void ParseNode(XMLNode node)
    {
        resourceType = kind;
        CreateId = node.Attribute("id");
        SysRoleId = node.Needed<uint>(attribute);
    }

    public override void Run()
    {
        if (Find()?.Vo is not { } found)
        {
            GiveUp($"no {resourceType} {SysRoleId} is in the scene");
            return;
        }
        monsterId = MonsterVo.long2int(found.Id);
        Finish();
    }

    public override void Clear() => Bust?.SetActive(false);

    protected abstract BaseDisplay? Find();
}

public partial class FindMonsterAction() : FindAction(RESOURCE_MONSTER, "monsterId")
{
    protected override BaseDisplay? Find() => AppMap.Instance.monsterList.Find(monster => monster.MonsterVo?.id == SysRoleId);
}

public partial class FindNpcAction() : FindAction(RESOURCE_NPC, "npcId")
{
    public override BaseDisplay? Display => monsterId == 0 ? null : Find();

    /// <summary>Those who live on the map are not the story's to take away.</summary>
    public override void Remove() => Bust?.SetActive(false);

    protected override BaseDisplay? Find() => AppMap.Instance.GetNpcDisplay(SysRoleId);
}
