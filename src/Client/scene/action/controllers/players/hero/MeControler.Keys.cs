using System.Numerics;
using com.game.module.Chat;
using com.game.module.Role;
using com.world.bases.consts;

namespace com.world.bases;

// What the player's hands ask for: directions, blows and skills.
public partial class MeControler
{
    /// <summary>The keys of the four skills and the roll, with their places in the list of skills.</summary>
    private static readonly (Key Key, int Slot)[] SkillKeys = [(Key.K, 4), (Key.U, 5), (Key.I, 6), (Key.O, 7), (Key.Space, RollSlot)];

    private const int RollSlot = 8;

    /// <summary>A direction is held on the keyboard.</summary>
    public static bool IsPressedMoveButton { get; set; }

    /// <summary>The player has a keyboard; known from the first frame in which it could be used.</summary>
    public static bool IsEditor { get; private set; }

    private void Steer()
    {
        if (ReadChatKeys())
        {
            CheckAutoEatHpMp();
            return;
        }
        if (MapMode.DisableInput)
        {
            IsPressedMoveButton = false;
            return;
        }
        IsEditor = true;
        if (!AiController.Exists) return;
        if (!Input.IsTyping) ReadFightKeys();
        ReadDirection();
        if (MoveDirAngle != Vector2.Zero && RoleMode.AllowControlSelf)
            MoveByAngle(Directions.GetAngleByVector2(MoveDirAngle.X, MoveDirAngle.Y), false);
        CheckAutoEatHpMp();
    }

    /// <summary>True while the chat has the keys. Closed, it still hears of the arrows.</summary>
    private static bool ReadChatKeys()
    {
        if (ChatView.Instance.IsOpened)
        {
            if (Input.WentDown(Key.Up)) ChatView.Instance.SetLastSendMsg();
            return true;
        }
        if (Input.WentDown(Key.Up)) ChatMode.Instance.DataUpdate(ChatMode.UPDATE_UPARROW);
        if (Input.WentDown(Key.Down)) ChatMode.Instance.DataUpdate(ChatMode.UPDATE_DOWNARROW);
        return false;
    }

    private void ReadFightKeys()
    {
        if (Input.WentDown(Key.J))
        {
            AiController!.SetAi(false);
            AttackController?.AddAttackList(new() { ActionType = ActionVo.ATTACK }, false);
        }
        foreach (var (key, slot) in SkillKeys)
        {
            if (!Input.WentDown(key) || !GuideSkillOpen.Instance.IsSkillOpen(slot - SkillController.Attack4)) continue;
            AiController!.SetAi(false);
            SkillController?.RequestUseSkill(slot);
        }
    }

    /// <summary>Letting go of the keys stops the player at once.</summary>
    private void ReadDirection()
    {
        var way = new Vector2(Input.Horizontal, Input.Vertical);
        if (way != Vector2.Zero)
        {
            AiController!.SetAi(false);
            MoveDirAngle = Vector2.Normalize(way);
            IsPressedMoveButton = true;
            return;
        }
        if (!IsPressedMoveButton) return;
        MoveDirAngle = Vector2.Zero;
        StopWalk(true);
        IsPressedMoveButton = false;
    }
}
