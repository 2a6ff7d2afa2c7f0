/*
 * Declares an empty class, without members or state of its own.
 */
namespace CommonUtility.Job;

public class JobUtil;
