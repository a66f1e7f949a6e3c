using System.Numerics;
using com.world.bases.consts;

namespace com.game.vo;

/// <summary>An NPC, and how often the player may enter somewhere through it.</summary>
public class NpcVo : DisplayVo
{
    public uint NpcId, currEnterNum, enterNumMax = 5;

    /// <summary>Turns the finished model to where the NPC looks.</summary>
    public void NpcLoadCallback(BaseDisplay npcDisplay)
    {
        var row = npcDisplay.Type == DisplayType.SERVER_NPC && npcDisplay.GetMeVoByType<NpcVo>() is { } npc
            ? BaseDataMgr.instance.GetNpcVoById(npc.NpcId)
            : BaseDataMgr.instance.GetNpcVoById(npcDisplay.GetVo()?.Id ?? 0);
        if (row != null) npcDisplay.GoBase.Transform.Rotation = Angles.FromEuler(new Vector3(0, row.towards, 0));
    }
}
