using System.Collections;
using System.Numerics;

namespace com.game.module.Role;

// Somebody gets up again.
public sealed partial class RoleControl
{
    /// <summary>Where pets rise together with their master.</summary>
    private const uint PetsRiseAtOnce = 40001;
    private const float PetsRiseAfter = 0.5f;

    public IEnumerator WaitFor(PlayerDisplay player)
    {
        yield return Wait.Seconds(PetsRiseAfter);
        if (!MapMode.IsChangingScene) RaisePets(player);
    }

    private void Fun_3_20(INetData data)
    {
        var message = data.Read<RoleReviveMsg_3_20>();
        if (Refused(message.code)) return;
        if (AppMap.Instance.GetPlayer(message.id) is { } player) Raise(player, message.x, message.y);
        if (message.id != Me.Id) return;
        MapMode.Instance.reviveNum++;
        if (NpcDialogView.Instance.npcDisPlay == Vector3.Zero && Me.Controller is { } hero)
            MyCamera.Instance?.Move(hero.Transform.Position, isLerp: false, center: false, force: true, jumpY: 0);
        Mode.UpdateReLife();
        ReviveView.Existing?.CloseView();
    }

    private void Raise(PlayerDisplay player, ushort x, ushort y)
    {
        CoroutineManager.StartCoroutine(WaitFor(player));
        if (player.playerVo is not { } record) return;
        record.CurHp = record.Hp;
        record.X = TileConstant.ToWorld(x);
        record.Y = TileConstant.ToWorld(y);
        player.Pos(record.X, record.Y);
        player.Relive();
        if (MapParser.Instance.MapId == PetsRiseAtOnce) RaisePets(player);
    }

    private static void RaisePets(PlayerDisplay master)
    {
        foreach (var pet in master.PetList) pet.talentSkillController?.Relive();
    }
}
