using Message.Barrack.Protocol.BarrackC;

namespace NetWork;

static class UserLoginResponder
{
    [Unbuilt] public static void OnRecUserLogin(MSG_BC_USER_LOGIN msg) { }
}
