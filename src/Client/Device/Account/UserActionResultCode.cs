/// <summary>What a message of the account service tells.</summary>
public enum UserActionResultCode
{
    INIT_SUCCESS = 0,
    INIT_FAILED = 1,
    LOGIN_SUCCESS = 10,
    LOGIN_FAILED = 11,
    SWITCH_ACCOUNT_SUCCESS = 20,
    SWITCH_ACCOUNT_FAILED = 21,
    LOGOUT_SUCCESS = 30,
    LOGOUT_FAILED = 31,
    EXIT_SUCCESS = 40,
    EXIT_FAILED = 41,
    REAL_NAME = 50,
    PAY_SUCCESS = 100,
    PAY_FAILED = 101,
    IDFA_RETURN = 999,
}
